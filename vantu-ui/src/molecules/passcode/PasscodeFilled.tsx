import { useGlide } from '../../motion/useGlide';
import { ANIMATION_CONFIG } from '../../theme/pincodeConstants';
import { Diamond } from './Diamond';
import { overlayOpacity } from './overlayOpacity';
import type { PasscodeLook } from './PasscodeBox';
import { PasscodeOverlay } from './PasscodeOverlay';

interface PasscodeFilledProps extends PasscodeLook {
  isFocused: boolean;
}

/** The diamond that stands for a typed digit: it fades in and goes at once. */
export function PasscodeFilled({ isFocused, ...look }: PasscodeFilledProps) {
  const opacity = useGlide(isFocused ? overlayOpacity(look.translucent) : 0, {
    durationMs: isFocused ? ANIMATION_CONFIG.duration : 0,
    from: 0,
  });
  return (
    <PasscodeOverlay {...look} variant="masked" opacity={opacity}>
      <Diamond />
    </PasscodeOverlay>
  );
}

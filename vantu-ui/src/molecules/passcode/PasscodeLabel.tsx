import { Text } from '../../atoms/Text';
import { useGlide } from '../../motion/useGlide';
import { ANIMATION_CONFIG, DEBOUNCE_MS } from '../../theme/pincodeConstants';
import { overlayOpacity } from './overlayOpacity';
import type { PasscodeLook } from './PasscodeBox';
import { PasscodeOverlay } from './PasscodeOverlay';

interface PasscodeLabelProps extends PasscodeLook {
  value: string;
  isVisible: boolean;
}

/** A digit just typed: it can be read for a moment, then fades. */
export function PasscodeLabel({ value, isVisible, ...look }: PasscodeLabelProps) {
  const from = isVisible ? overlayOpacity(look.translucent) : 0;
  const opacity = useGlide(value ? 0 : from, {
    durationMs: ANIMATION_CONFIG.duration,
    delayMs: DEBOUNCE_MS,
    from,
  });
  return (
    <PasscodeOverlay {...look} variant="filled" opacity={opacity}>
      <Text variant="title-l-bold">{value.charAt(0)}</Text>
    </PasscodeOverlay>
  );
}

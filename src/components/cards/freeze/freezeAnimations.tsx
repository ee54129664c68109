import type { ReactNode } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import type { Motion } from 'vantu-ui/motion/motions';

/** Everything that moves when a card is frozen or unfrozen keeps one pace. */
export const CARD_FREEZE_ANIMATION_DURATION_IN_MS = 300;

const ZOOM: Motion = { opacity: 1, scale: 0, durationMs: CARD_FREEZE_ANIMATION_DURATION_IN_MS };
const FADE: Motion = { opacity: 0, durationMs: CARD_FREEZE_ANIMATION_DURATION_IN_MS };

interface WrapperProps {
  /** Off while a screen opens: what is there already doesn't come in. */
  enabled: boolean;
  children: ReactNode;
}

const enteringBy =
  (entering: Motion) =>
  ({ enabled, children }: WrapperProps) => (
    <AnimatedBox
      entering={entering}
      exiting={FADE}
      disabledEntering={!enabled}
      disabledExiting={!enabled}
    >
      {children}
    </AnimatedBox>
  );

/** Around what is said of a frozen card. */
export const CardFreezeBulletinAnimationWrapper = enteringBy(ZOOM);
/** Around what is suggested while the card isn't frozen. */
export const CardFreezeTaskAnimationWrapper = enteringBy(FADE);

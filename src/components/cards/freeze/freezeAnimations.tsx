import type { ReactNode } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';

/** Everything that moves when a card is frozen or unfrozen keeps one pace. */
export const CARD_FREEZE_ANIMATION_DURATION_IN_MS = 300;

const ZOOM_IN = { opacity: 1, scale: 0, durationMs: CARD_FREEZE_ANIMATION_DURATION_IN_MS };
const FADE_OUT = { opacity: 0, durationMs: CARD_FREEZE_ANIMATION_DURATION_IN_MS };

interface WrapperProps {
  /** Off while a screen opens: what is there already doesn't come in. */
  enabled: boolean;
  children: ReactNode;
}

/** Around what is said of a frozen card. */
export const CardFreezeBulletinAnimationWrapper = ({ enabled, children }: WrapperProps) => (
  <AnimatedBox
    entering={ZOOM_IN}
    exiting={FADE_OUT}
    disabledEntering={!enabled}
    disabledExiting={!enabled}
  >
    {children}
  </AnimatedBox>
);

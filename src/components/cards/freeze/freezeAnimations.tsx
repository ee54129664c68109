import type { ReactNode } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import type { Motion } from 'vantu-ui/motion/motions';

/** Everything that moves when a card is frozen or thawed keeps one pace. */
export const CARD_FREEZE_ANIMATION_DURATION_IN_MS = 300;

const FADE: Motion = { opacity: 0, durationMs: CARD_FREEZE_ANIMATION_DURATION_IN_MS };
const ZOOM: Motion = { ...FADE, opacity: 1, scale: 0 };

interface WrapperProps {
  /** Off while a screen opens: what is there already doesn't come in. */
  enabled: boolean;
  children: ReactNode;
}

const makeWrapper =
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

export const CardFreezeBulletinAnimationWrapper = makeWrapper(ZOOM);
export const CardFreezeControlsAnimationWrapper = makeWrapper(FADE);
export const CardFreezeTaskAnimationWrapper = makeWrapper(FADE);

import type { ReactNode } from 'react';
import Animated, { Easing, LinearTransition } from 'react-native-reanimated';
import { CARD_FREEZE_ANIMATION_DURATION_IN_MS } from './freezeAnimations';

const MOVE = LinearTransition.duration(CARD_FREEZE_ANIMATION_DURATION_IN_MS).easing(
  Easing.out(Easing.cubic),
);

/** Lets what stands below make room for what comes and goes above. */
export const CardFreezeAnimationLayoutTransitionWrapper = ({
  children,
}: {
  children: ReactNode;
}) => <Animated.View layout={MOVE}>{children}</Animated.View>;

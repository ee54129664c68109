import Animated, { Easing, Keyframe } from 'react-native-reanimated';
import { FADE, type Motion } from '../motion/motions';
import type { AnimatedBoxProps } from './animatedBoxProps';
import { createThemedBox } from './Box';

const Base = createThemedBox(Animated.View);

const lookOf = ({
  opacity,
  translateX = 0,
  translateY = 0,
  scale = 1,
}: Omit<Motion, 'durationMs' | 'delayMs'>) => ({
  opacity,
  transform: [{ translateX }, { translateY }, { scale }],
});
const AT_REST = lookOf({ opacity: 1 });

/** A box that fades in when it is shown and out when it is taken away. */
export function AnimatedBox(props: AnimatedBoxProps) {
  const { entering = FADE, exiting = FADE, disabledEntering, disabledExiting, ...box } = props;
  return (
    <Base
      entering={disabledEntering ? undefined : enter(entering)}
      exiting={disabledExiting ? undefined : leave(exiting)}
      {...box}
    />
  );
}

const enter = (motion: Motion) =>
  new Keyframe({ from: lookOf(motion), to: { ...AT_REST, easing: Easing.out(Easing.cubic) } })
    .duration(motion.durationMs)
    .delay(motion.delayMs ?? 0);
const leave = (motion: Motion) =>
  new Keyframe({ from: AT_REST, to: lookOf(motion) }).duration(motion.durationMs);

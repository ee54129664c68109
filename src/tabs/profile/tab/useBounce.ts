/*
 * Runs an endless up-and-down animation on one animated value and hands that value to the caller;
 * with reduced motion no animation is started.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from 'vantu-ui/motion/useReducedMotion';

const HEIGHT = -6;
const HALF_MS = 240;
const REST_MS = 320;

/** An offset that goes up and down again, over and over. */
export function useBounce(delayMs: number) {
  const [offset] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return;
    const to = (toValue: number) =>
      Animated.timing(offset, { toValue, duration: HALF_MS, useNativeDriver: false });
    // The start delay sits outside the loop, so it runs once; each round then takes 240 + 240 +
    // 320 = 800 ms.
    const bounce = Animated.sequence([
      Animated.delay(delayMs),
      Animated.loop(Animated.sequence([to(HEIGHT), to(0), Animated.delay(REST_MS)])),
    ]);
    bounce.start();
    return () => bounce.stop();
  }, [offset, delayMs, isStill]);
  return offset;
}

import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

interface Glide {
  durationMs: number;
  delayMs?: number;
  easing?: (progress: number) => number;
  /** Where the first move starts; without it the number is at its target at once. */
  from?: number;
  /** Sizes are worked out by the layout, which only follows the logic thread. */
  drivesSize?: boolean;
}

/** A number that moves to its target; people who asked for less motion see it there at once. */
export function useGlide(target: number, glide: Glide) {
  const { durationMs, delayMs = 0, easing, from = target, drivesSize = false } = glide;
  const [value] = useState(() => new Animated.Value(from));
  const duration = useReducedMotion() ? 0 : durationMs;
  useEffect(() => {
    const move = Animated.timing(value, {
      toValue: target,
      duration,
      delay: delayMs,
      easing,
      useNativeDriver: Platform.OS !== 'web' && !drivesSize,
    });
    move.start();
    return () => move.stop();
  }, [value, target, duration, delayMs, easing, drivesSize]);
  return value;
}

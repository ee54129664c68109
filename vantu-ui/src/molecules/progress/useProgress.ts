import { Easing } from 'react-native';
import { useGlide } from '../../motion/useGlide';

const easing = Easing.bezier(0.25, 0.1, 0.25, 1);

/** The share a ring has filled: it starts empty and moves to each new target. */
export const useProgress = (target: number, durationMs: number, delayMs: number) =>
  useGlide(target, { durationMs, delayMs, easing, from: 0 });

import { Easing } from 'react-native';

export const CARD_SCALE = 1;
export const PRESSED_CARD_SCALE = 0.95;

/** In milliseconds. */
export const ANIMATION_DURATIONS = {
  fastest: 100,
  fast: 200,
  medium: 300,
  slow: 400,
  slowest: 600,
};

const easing = Easing.out(Easing.cubic);

/** Starts quickly and settles, as things that follow a finger do. */
export const motionCubicOut = (durationMs = ANIMATION_DURATIONS.fast) => ({ durationMs, easing });

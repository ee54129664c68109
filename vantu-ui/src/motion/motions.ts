import { Easing } from 'react-native';

/** How a box looks before it has entered or once it has left; at rest it is fully there. */
export interface Motion {
  opacity: number;
  translateX?: number;
  translateY?: number;
  scale?: number;
  durationMs: number;
  /** How long it waits before it moves. */
  delayMs?: number;
}

export const FADE: Motion = { opacity: 0, durationMs: 300 };
/** Comes in from the right, as the clear button of an input does. */
export const SLIDE_FROM_RIGHT: Motion = { opacity: 0, translateX: 16, durationMs: 200 };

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

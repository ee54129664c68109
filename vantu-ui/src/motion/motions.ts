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

/** What a vector animation can be told from outside. */
export interface VectorPlayerHandle {
  play: () => void;
  pause: () => void;
  reset: () => void;
}

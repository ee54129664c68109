export interface ShimmerProps {
  colors: readonly string[];
  reverted?: boolean;
}

export const SWEEP_DURATION_MS = 1600;

/** The band of light lies level, from the left edge to the right. */
export const SWEEP_GRADIENT = {
  locations: [0, 0.25, 0.5, 0.75, 1],
  start: { x: 0, y: 0.5 },
  end: { x: 1, y: 0.5 },
};

import type { ColorKey } from '../../theme/colors';

export interface RingSegment {
  color: ColorKey;
  /** The share of the ring that it covers, from 0 to 1. */
  progress: number;
  testID?: string;
}

export interface RingArc extends RingSegment {
  /** How much of the circle's dash is pushed out of sight. */
  offset: number;
  /** In degrees, clockwise from the top. */
  rotation: number;
}

/** Lays segments around a ring one after the other; those that cover nothing aren't drawn. */
export function ringArcs(
  segments: readonly RingSegment[],
  circumference: number,
  strokeWidth: number,
): RingArc[] {
  const arcs: RingArc[] = [];
  let covered = 0;
  for (const segment of segments) {
    const { progress } = segment;
    if (progress <= 0) continue;
    // The round ends reach beyond the arc, and leave a gap to the next one.
    const end = progress < 1 ? strokeWidth : 0;
    const length = Math.max(progress * circumference - 2 * end, 0.01);
    arcs.push({
      ...segment,
      offset: circumference - length,
      rotation: 360 * (covered + Math.min(end / circumference, progress / 2)),
    });
    covered += progress;
  }
  return arcs;
}

import type { ColorKey } from '../../theme/colors';

export interface RingSegment {
  color: ColorKey;
  /** The share of the ring that it covers, from 0 to 1. */
  progress: number;
  testID?: string;
}

export interface RingGeometry {
  /** Where the centre lies, both ways. */
  halfCircle: number;
  radius: number;
  circleCircumference: number;
  strokeWidth: number;
  /** In degrees; turns the start of the ring to the top. */
  rotation: number;
}

export interface RingArc extends RingSegment {
  id: string;
  /** How much of the circle's dash is pushed out of sight. */
  offset: number;
  /** In degrees, clockwise from the start of the ring. */
  rotation: number;
}

export function ringGeometry(side: number): RingGeometry {
  const strokeWidth = Math.max(2, Math.round(side / 12));
  const radius = (side - strokeWidth) / 2;
  const circleCircumference = 2 * Math.PI * radius;
  return { halfCircle: side / 2, radius, circleCircumference, strokeWidth, rotation: -90 };
}

/** Lays segments around a ring one after the other; those that cover nothing aren't drawn. */
export function ringArcs(segments: readonly RingSegment[], ring: RingGeometry): RingArc[] {
  const { circleCircumference, strokeWidth } = ring;
  const arcs: RingArc[] = [];
  let covered = 0;
  for (const segment of segments) {
    const { progress, color, testID = color } = segment;
    if (progress <= 0) continue;
    // The round ends reach beyond the arc, and leave a gap to the next one.
    const end = progress < 1 ? strokeWidth : 0;
    const length = Math.max(progress * circleCircumference - 2 * end, 0.01);
    arcs.push({
      ...segment,
      id: testID,
      offset: circleCircumference - length,
      rotation: 360 * (covered + Math.min(end / circleCircumference, progress / 2)),
    });
    covered += progress;
  }
  return arcs;
}

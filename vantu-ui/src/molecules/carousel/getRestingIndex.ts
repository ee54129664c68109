/** Browsers round where they scroll to. */
const TOLERANCE = 1.5;

export interface CarouselMotion {
  offset: number;
  /** The strip can't be scrolled any further. */
  isAtEnd: boolean;
  /** Where the carousel was told to go. */
  target?: number;
}

/** The item a carousel stands on, or nothing while it is between two. */
export function getRestingIndex(motion: CarouselMotion, itemOffsets: readonly number[]) {
  const { offset, isAtEnd, target } = motion;
  const isAt = (start = Number.NaN) => Math.abs(start - offset) < TOLERANCE;
  // The last items may all be in sight before their starts reach the carousel's edge.
  const isInReach = (start = 0) => isAtEnd && start > offset;
  if (target !== undefined && (isAt(itemOffsets[target]) || isInReach(itemOffsets[target]))) {
    return target;
  }
  const index = isAtEnd ? itemOffsets.length - 1 : itemOffsets.findIndex(isAt);
  return index < 0 ? undefined : index;
}

import type { SnappingOptions } from './carouselProps';

/** Makes the strip stop where an item starts. */
export const getSnapping = ({ itemOffsets, singleAdvance }: SnappingOptions) => ({
  strip: {
    snapToOffsets: [...itemOffsets],
    disableIntervalMomentum: singleAdvance,
    decelerationRate: 'fast' as const,
  },
  itemStyle: undefined,
});

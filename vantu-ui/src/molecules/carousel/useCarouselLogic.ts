import { useCallback, useMemo } from 'react';
import type { SpacingKey } from '../../theme/spacing';
import { useDesignTheme } from '../../theme/useDesignTheme';
import type { CarouselItemWidth } from './carouselProps';

interface LogicOptions {
  data: readonly unknown[];
  itemWidth: CarouselItemWidth;
  gap?: SpacingKey;
  paddingHorizontal?: SpacingKey;
}

/** A scroll view, or a list. */
interface Scrollable {
  scrollTo?: (target: { x: number; animated: boolean }) => void;
  scrollToOffset?: (target: { offset: number; animated: boolean }) => void;
}

/** Where a carousel's items start, and which of them stands at an offset. */
export function useCarouselLogic(options: LogicOptions) {
  const { data, itemWidth, gap = 'none', paddingHorizontal = 'none' } = options;
  const { spacing } = useDesignTheme();
  const gapSpacing = spacing[gap];
  const paddingHorizontalSpacing = spacing[paddingHorizontal];
  const isItemWidthArray = typeof itemWidth !== 'number';
  const count = data.length;

  const getItemWidth = useCallback(
    (index: number) => (typeof itemWidth === 'number' ? itemWidth : (itemWidth[index] ?? 0)),
    [itemWidth],
  );

  const itemOffsets = useMemo(() => {
    let start = 0;
    return Array.from({ length: count }, (_, index) => {
      const offset = start;
      start += getItemWidth(index) + gapSpacing;
      return offset;
    });
  }, [count, getItemWidth, gapSpacing]);

  const findIndex = useCallback(
    (offset: number) => {
      if (typeof itemWidth === 'number') {
        return Math.min(Math.round(offset / (itemWidth + gapSpacing)), count - 1);
      }
      const index = itemOffsets.findIndex((start) => Math.floor(start) >= Math.floor(offset));
      return index < 0 ? count - 1 : index;
    },
    [itemWidth, gapSpacing, count, itemOffsets],
  );

  const scrollToOffset = useCallback(
    (index: number, scrollable: Scrollable | null, animated = true) => {
      const offset =
        typeof itemWidth === 'number' ? (itemWidth + gapSpacing) * index : itemOffsets[index];
      if (offset === undefined) return undefined;
      if (scrollable?.scrollToOffset) scrollable.scrollToOffset({ offset, animated });
      else scrollable?.scrollTo?.({ x: offset, animated });
      return offset;
    },
    [itemWidth, gapSpacing, itemOffsets],
  );

  return {
    gapSpacing,
    paddingHorizontalSpacing,
    isItemWidthArray,
    itemOffsets,
    getItemWidth,
    findIndex,
    scrollToOffset,
  };
}

import { useCallback, useEffect, useRef } from 'react';
import type { CarouselHandle } from './carouselProps';

const AUTO_SCROLL_MS = 3000;

interface AutoScrollOptions {
  autoScroll: boolean;
  dataLength: number;
  selectedIndex: number;
  scrollTo: CarouselHandle['scrollTo'];
  infinite?: boolean;
  /** Where a looping carousel stands in its strip. */
  currentDisplayIndex?: number;
}

/** Moves a carousel on by itself, each time after it has rested for a while. */
export function useCarouselAutoScroll(options: AutoScrollOptions) {
  const {
    autoScroll,
    dataLength,
    selectedIndex,
    scrollTo,
    infinite = false,
    currentDisplayIndex,
  } = options;
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);

  const stop = useCallback(() => clearInterval(timer.current), []);

  const resetAutoScroll = useCallback(() => {
    stop();
    if (!autoScroll || dataLength < 2) return;
    timer.current = setInterval(() => {
      if (infinite && currentDisplayIndex !== undefined) {
        scrollTo(selectedIndex, { rawDisplayIndex: currentDisplayIndex + 1, autoScroll: true });
      } else {
        scrollTo((selectedIndex + 1) % dataLength, { autoScroll: true });
      }
    }, AUTO_SCROLL_MS);
  }, [stop, autoScroll, dataLength, selectedIndex, scrollTo, infinite, currentDisplayIndex]);

  useEffect(() => {
    resetAutoScroll();
    return stop;
  }, [resetAutoScroll, stop]);

  return { resetAutoScroll };
}

import type { CarouselScrollViewRef } from './carouselProps';

export interface MouseDragOptions {
  scrollViewRef: CarouselScrollViewRef;
  isMoving: boolean;
  hold: () => void;
  /** Told where the strip was left, and whether it was drawn on (1), back (-1) or hardly at all. */
  release: (offset: number, direction: number) => void;
}

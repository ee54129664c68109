import type { MouseDragOptions } from './carouselProps';

/** Phones scroll with the finger. */
export function useMouseDrag(_options: MouseDragOptions) {}

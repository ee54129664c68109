import type { MouseDragOptions } from './mouseDragOptions';

/** Phones scroll with the finger. */
export function useMouseDrag(_options: MouseDragOptions) {}

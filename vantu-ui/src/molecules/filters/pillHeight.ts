/**
 * Height of a filter pill in density-independent pixels.
 */
export const FILTER_PILL_HEIGHT = 40;

/**
 * Holds what native and web snapping need between them, in one shape.
 */
export interface SnappingOptions {
  itemOffsets: readonly number[];
  paddingStart: number;
  singleAdvance?: boolean;
}

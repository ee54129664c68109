type ShapeName = 'path' | 'circle' | 'ellipse' | 'line' | 'polygon' | 'polyline' | 'rect';

/** A drawing as data; icons are drawn on a square of 24 by 24. */
export type Shapes = readonly (readonly [ShapeName, Readonly<Record<string, string | number>>])[];

export const ICON_SQUARE = '0 0 24 24';

export interface ShapesProps {
  shapes: Shapes;
  width: number;
  height: number;
  color: string;
  strokeWidth: number;
  /** How strongly the shapes are filled, from 0 (lines only) to 1. */
  fillOpacity: number;
  viewBox?: string;
  testID?: string;
}

export type Grid = readonly (readonly string[])[];

export type VerticalPosition = 'top' | 'center' | 'bottom' | 'none';
export type HorizontalPosition = 'left' | 'center' | 'right' | 'none';

/** Where in its column the line right of a cell lies. The last column has none. */
export function getBorderVerticalGradient(
  cells: Grid,
  row: number,
  column: number,
): VerticalPosition {
  if (column === (cells[row]?.length ?? 0) - 1) return 'none';
  if (row === 0) return 'top';
  return row < cells.length - 1 ? 'center' : 'bottom';
}

/** Where in its row the line under a cell lies. The last row has none. */
export function getBorderHorizontalGradient(
  cells: Grid,
  row: number,
  column: number,
): HorizontalPosition {
  if (row === cells.length - 1) return 'none';
  if (column === 0) return 'left';
  return column < (cells[row]?.length ?? 0) - 1 ? 'center' : 'right';
}

import { CellTemplate, type RowProps } from './CellTemplate';

/** A row that leads to its details, as far as there are any. */
export const renderCell = (row: RowProps) => (
  <CellTemplate {...row} chevron={row.onPressItem !== undefined} />
);

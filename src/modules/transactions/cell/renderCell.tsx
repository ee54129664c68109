import { CellTemplate, type RowProps } from './CellTemplate';

/** A row that leads to its details. */
export const renderCell = (row: RowProps) => <CellTemplate {...row} chevron />;

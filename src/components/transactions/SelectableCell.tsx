import { memo } from 'react';
import { CellTemplate, type RowProps } from './CellTemplate';

/**
 * A row to pick. In a long list only the row that was pressed is drawn anew, so the others keep the
 * handler of an earlier drawing: it must update what is picked from its latest state.
 */
export const SelectableCell = memo(
  (props: RowProps & { isSelected: boolean }) => <CellTemplate {...props} isSelectable />,
  (drawn, wanted) => drawn.isSelected === wanted.isSelected,
);

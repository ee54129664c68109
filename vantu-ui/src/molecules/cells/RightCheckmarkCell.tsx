import { CheckmarkCell, type CheckmarkCellProps } from './CheckmarkCell';
import { cellLine } from './cellLine';

/** A choice whose mark ends its row, as accounts are picked. */
export const RightCheckmarkCell = (props: CheckmarkCellProps) => (
  <CheckmarkCell
    {...props}
    side="right"
    LeftColumnPrimary={
      props.LeftColumnPrimary ??
      cellLine(props, 'left-col-1', {
        label: props.leftColumnPrimaryLabel,
        variant: 'primary',
        boldPrimary: false,
        placeholderWidth: '45%',
      })
    }
  />
);

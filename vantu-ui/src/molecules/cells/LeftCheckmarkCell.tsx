import { CheckmarkCell, type CheckmarkCellProps } from './CheckmarkCell';
import { cellLine } from './cellLine';

/** A choice whose mark stands before its text, as a consent does. */
export const LeftCheckmarkCell = (props: CheckmarkCellProps) => (
  <CheckmarkCell
    {...props}
    side="left"
    LeftColumnPrimary={
      props.LeftColumnPrimary ??
      cellLine(props, 'left-col-1', {
        label: props.leftColumnPrimaryLabel,
        variant: 'secondary',
        multiLine: props.multilinePrimaryLabel,
        placeholderWidth: '65%',
      })
    }
  />
);

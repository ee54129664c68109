import { LabelledCell, type LabelledCellProps } from './LabelledCell';

export const XSmallCell = (props: LabelledCellProps) => (
  <LabelledCell variant="xs" titleVariant="primary" {...props} />
);

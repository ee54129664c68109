import { LabelledCell, type LabelledCellProps } from './LabelledCell';

export type SmallCellProps = LabelledCellProps;

export const SmallCell = (props: SmallCellProps) => (
  <LabelledCell titleVariant="primary" {...props} />
);

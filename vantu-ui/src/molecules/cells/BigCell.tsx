import { LabelledCell, type LabelledCellProps } from './LabelledCell';

type BigCellProps = LabelledCellProps & {
  /** Without it `alignItems` has no effect. */
  allowAlignItems?: boolean;
};

/** The tall cell of transactions and holdings: amounts stand beside the first line. */
export const BigCell = ({ allowAlignItems, alignItems, ...rest }: BigCellProps) => (
  <LabelledCell
    variant="big"
    titleVariant="primaryMedium"
    {...rest}
    alignItems={allowAlignItems ? alignItems : 'flex-start'}
  />
);

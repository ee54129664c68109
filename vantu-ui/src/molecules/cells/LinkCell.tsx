import { Link } from '../../atoms/Link';
import type { ProductName } from '../../theme/productNames';
import { SmallCell, type SmallCellProps } from './baseCells';

type LinkCellProps = Omit<
  SmallCellProps,
  'LeftColumnPrimary' | 'chevron' | 'disabled' | 'leftColumnPrimaryLabel'
> & {
  leftColumnPrimaryLabel: string;
  disabled?: boolean;
  product?: ProductName;
};

/** A row that is a link, as "Add an account" under a list. */
export function LinkCell(props: LinkCellProps) {
  const { leftColumnPrimaryLabel, product = 'Brand', disabled = false, ...rest } = props;
  const { onPress, analytics, testID } = rest;
  return (
    <SmallCell
      accessible={false}
      {...rest}
      chevron={false}
      disabled={disabled}
      LeftColumnPrimary={
        <Link
          label={leftColumnPrimaryLabel}
          variant="title-s-medium"
          product={product}
          analytics={analytics}
          disabled={disabled}
          onPress={onPress}
          testID={testID}
        />
      }
    />
  );
}

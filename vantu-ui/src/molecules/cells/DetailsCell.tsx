import { Link } from '../../atoms/Link';
import type { ProductName } from '../../theme/productNames';
import { SmallCell, type SmallCellProps } from './baseCells';
import { cellLine } from './CellText';

type DetailsCellProps = Omit<SmallCellProps, 'disabled'> & {
  disabled?: boolean;
  /** Writes the value in bold. */
  bold?: boolean;
  linkLabel?: string;
  /** Says what the link is for, where a list has several. */
  linkAccessibilityLabel?: string;
  /** "full" takes presses on the whole row; otherwise only the link does. */
  pressableArea?: 'full' | 'link';
  product?: ProductName;
};

/** A small caption over its value, as a profile lists them. */
export function DetailsCell(props: DetailsCellProps) {
  const {
    leftColumnPrimaryLabel,
    leftColumnSecondaryLabel,
    multilinePrimaryLabel,
    multilineSecondaryLabel,
    bold = false,
    linkLabel,
    linkAccessibilityLabel,
    pressableArea = 'full',
    product = 'Brand',
    disabled = false,
    onPress,
    ...rest
  } = props;
  const { analytics, testID } = rest;
  return (
    <SmallCell
      accessible={linkLabel ? false : undefined}
      {...rest}
      disabled={disabled}
      onPress={pressableArea === 'full' ? onPress : undefined}
      LeftColumnPrimary={
        rest.LeftColumnPrimary ??
        cellLine(props, 'left-col-1', {
          label: leftColumnPrimaryLabel,
          variant: 'secondary',
          multiLine: multilinePrimaryLabel,
          placeholderWidth: '35%',
        })
      }
      LeftColumnSecondary={
        rest.LeftColumnSecondary ??
        cellLine(props, 'left-col-2', {
          label: leftColumnSecondaryLabel,
          variant: 'primary',
          multiLine: multilineSecondaryLabel,
          boldPrimary: bold,
          placeholderWidth: '65%',
        })
      }
      RightmostColumn={
        linkLabel ? (
          <Link
            label={linkLabel}
            accessibilityLabel={linkAccessibilityLabel}
            variant="title-s-medium"
            product={product}
            onPress={onPress}
            disabled={disabled}
            analytics={analytics}
            testID={testID}
          />
        ) : (
          rest.RightmostColumn
        )
      }
    />
  );
}

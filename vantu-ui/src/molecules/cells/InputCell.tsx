import { CellChevron } from '../../atoms/CellChevron';
import type { SmallCellProps } from './baseCells';
import { CellTemplate } from './CellTemplate';
import { cellLine } from './CellText';

type InputCellProps = Omit<SmallCellProps, 'RightmostColumn' | 'chevron' | 'variant'>;

/** Looks like a field and leads to where it is filled in, as an address does. */
export function InputCell(props: InputCellProps) {
  const {
    leftColumnPrimaryLabel,
    leftColumnSecondaryLabel,
    leftColumnTertiaryLabel,
    rightColumnPrimaryLabel,
    rightColumnSecondaryLabel,
    multilinePrimaryLabel,
    multilineSecondaryLabel,
    italicized,
    skeleton,
    chevronColor,
    ...rest
  } = props;
  const disabled = Boolean(skeleton || rest.disabled);
  return (
    <CellTemplate
      {...rest}
      variant="small"
      disabled={disabled}
      LeftColumnPrimary={
        rest.LeftColumnPrimary ??
        cellLine(props, 'left-col-1', {
          label: leftColumnPrimaryLabel,
          variant: 'textInput',
          multiLine: multilinePrimaryLabel,
        })
      }
      LeftColumnSecondary={
        rest.LeftColumnSecondary ??
        cellLine(props, 'left-col-2', {
          label: leftColumnSecondaryLabel,
          variant: 'primaryMedium',
          multiLine: true,
          placeholderWidth: '35%',
        })
      }
      LeftColumnTertiary={
        rest.LeftColumnTertiary ??
        cellLine(props, 'left-col-3', {
          label: leftColumnTertiaryLabel,
          variant: 'secondary',
          multiLine: true,
        })
      }
      RightmostColumn={
        disabled ? null : <CellChevron chevronColor={chevronColor} testID={rest.testID} />
      }
    />
  );
}

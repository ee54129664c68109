import { SmallCell, type SmallCellProps } from './baseCells';
import { type CellLabel, cellLine } from './CellText';

type EyebrowCellProps = SmallCellProps & { eyebrowLabel?: CellLabel };

/** A cell with a small line above its title. */
export function EyebrowCell(props: EyebrowCellProps) {
  const {
    eyebrowLabel,
    leftColumnPrimaryLabel,
    leftColumnSecondaryLabel,
    multilinePrimaryLabel,
    multilineSecondaryLabel,
    ...rest
  } = props;
  return (
    <SmallCell
      chevron={false}
      {...rest}
      LeftColumnPrimary={cellLine(props, 'eyebrow', {
        label: eyebrowLabel,
        variant: 'eyebrow',
        placeholderWidth: '35%',
      })}
      LeftColumnSecondary={cellLine(props, 'left-col-1', {
        label: leftColumnPrimaryLabel,
        variant: 'primary',
        multiLine: multilinePrimaryLabel,
        placeholderWidth: '45%',
      })}
      LeftColumnTertiary={cellLine(props, 'left-col-2', {
        label: leftColumnSecondaryLabel,
        variant: 'secondary',
        multiLine: multilineSecondaryLabel,
        placeholderWidth: '65%',
      })}
    />
  );
}

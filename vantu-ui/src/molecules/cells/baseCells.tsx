import { CellTemplate, type CellTemplateProps } from './CellTemplate';
import { type CellLabel, cellLine } from './CellText';
import type { CellTextVariant } from './cellTextLook';

type LabelledCellProps = CellTemplateProps & {
  leftColumnPrimaryLabel?: CellLabel;
  leftColumnSecondaryLabel?: CellLabel;
  leftColumnTertiaryLabel?: CellLabel;
  rightColumnPrimaryLabel?: CellLabel;
  rightColumnSecondaryLabel?: CellLabel;
  multilinePrimaryLabel?: boolean;
  multilineSecondaryLabel?: boolean;
  italicized?: boolean;
  skeleton?: boolean;
};

export type SmallCellProps = LabelledCellProps;

export const SmallCell = (props: SmallCellProps) => (
  <LabelledCell titleVariant="primary" {...props} />
);

export const XSmallCell = (props: LabelledCellProps) => (
  <LabelledCell variant="xs" titleVariant="primary" {...props} />
);

type BigCellProps = LabelledCellProps & {
  /** Without it `alignItems` has no effect. */
  allowAlignItems?: boolean;
};

/** The tall cell of transactions and holdings: amounts stand beside the first line. */
export const BigCell = ({ allowAlignItems, alignItems, ...rest }: BigCellProps) => (
  <LabelledCell
    variant="big"
    isLineByLine
    titleVariant="primaryMedium"
    {...rest}
    alignItems={allowAlignItems ? alignItems : 'flex-start'}
  />
);

/** Stands for the text of a cell that loads before anything is known of it. */
const UNKNOWN = 'PLACEHOLDER';

/** What the base cells share: labels become lines, unless the caller gives a node for the line. */
function LabelledCell(props: LabelledCellProps & { titleVariant: CellTextVariant }) {
  const {
    titleVariant,
    leftColumnPrimaryLabel,
    leftColumnSecondaryLabel,
    leftColumnTertiaryLabel,
    rightColumnPrimaryLabel,
    rightColumnSecondaryLabel,
    multilinePrimaryLabel: multiLine,
    multilineSecondaryLabel,
    italicized,
    skeleton = false,
    chevron = true,
    onPress,
    ...rest
  } = props;
  const { LeftColumnPrimary, LeftColumnSecondary } = rest;
  const firstLines = [leftColumnPrimaryLabel, leftColumnSecondaryLabel];
  const isUnknown =
    skeleton && ![...firstLines, LeftColumnPrimary, LeftColumnSecondary].some(Boolean);
  const [title, subtitle] = isUnknown ? [UNKNOWN, UNKNOWN] : firstLines;
  const secondary = { variant: 'secondary', multiLine: multilineSecondaryLabel } as const;
  return (
    <CellTemplate
      {...rest}
      chevron={chevron && !skeleton}
      onPress={skeleton ? undefined : onPress}
      LeftColumnPrimary={
        LeftColumnPrimary ??
        cellLine(props, 'left-col-1', {
          label: title,
          variant: titleVariant,
          multiLine,
          placeholderWidth: '45%',
        })
      }
      LeftColumnSecondary={
        LeftColumnSecondary ??
        cellLine(props, 'left-col-2', { ...secondary, label: subtitle, placeholderWidth: '65%' })
      }
      LeftColumnTertiary={
        rest.LeftColumnTertiary ??
        cellLine(props, 'left-col-3', {
          ...secondary,
          label: leftColumnTertiaryLabel,
          placeholderWidth: '45%',
        })
      }
      RightColumnPrimary={
        rest.RightColumnPrimary ??
        cellLine(props, 'right-col-1', {
          label: rightColumnPrimaryLabel,
          variant: titleVariant,
          placeholderWidth: 60,
        })
      }
      RightColumnSecondary={
        rest.RightColumnSecondary ??
        cellLine(props, 'right-col-2', {
          label: rightColumnSecondaryLabel,
          variant: 'secondary',
          placeholderWidth: 60,
        })
      }
    />
  );
}

import type { SkeletonProps } from '../../atoms/Skeleton';
import { Text, type TextProps } from '../../atoms/Text';
import type { ColorKey } from '../../theme/colors';
import { type CellTextState, type CellTextVariant, cellTextLook } from './cellTextLook';

export interface CellTextProps extends TextProps {
  cellTextVariant?: CellTextVariant;
  state?: CellTextState;
  multiline?: boolean;
  /** Writes a primary line in bold, as it is unless told otherwise. */
  boldPrimary?: boolean;
}

/**
 * One line of a cell. A text variant or a colour of its own replaces the cell's.
 */
export function CellText(props: CellTextProps) {
  const {
    cellTextVariant = 'primary',
    state = 'default',
    multiline,
    boldPrimary = true,
    variant,
    color,
    ...rest
  } = props;
  const { color: lineColor, ...font } = cellTextLook(cellTextVariant, state, boldPrimary);
  return (
    <Text
      variant={variant}
      color={color ?? lineColor}
      numberOfLines={multiline ? undefined : 1}
      {...(variant ? undefined : font)}
      {...rest}
    />
  );
}

export type CellLabel = string | { text: string; color: ColorKey };

interface CellTextOptions {
  label: CellLabel | undefined;
  variant: CellTextVariant;
  cellTextState?: CellTextState;
  multiLine?: boolean;
  testID?: string;
  skeleton?: boolean;
  skeletonOptions?: SkeletonProps;
  boldPrimary?: boolean;
}

/** Builds one line of a cell; without a label there is none. */
function getCellText(options: CellTextOptions) {
  const { label, variant, cellTextState, multiLine, ...rest } = options;
  if (!label) return null;
  const { text, color } = typeof label === 'string' ? { text: label, color: undefined } : label;
  return (
    <CellText
      cellTextVariant={variant}
      state={cellTextState}
      multiline={multiLine}
      color={color}
      {...rest}
    >
      {text}
    </CellText>
  );
}

interface CellState {
  disabled?: boolean | null;
  italicized?: boolean;
  skeleton?: boolean;
  testID?: string;
}

type Line = Pick<CellTextOptions, 'label' | 'variant' | 'multiLine' | 'boldPrimary'> & {
  /** How much of the column its placeholder takes. */
  placeholderWidth?: number | `${number}%`;
};

/** A line of the cell whose props are given: its state and its test id follow from the cell's. */
export const cellLine = (cell: CellState, part: string, { placeholderWidth, ...line }: Line) =>
  getCellText({
    ...line,
    cellTextState: textState(cell),
    skeleton: cell.skeleton,
    skeletonOptions: { width: placeholderWidth },
    testID: `${cell.testID}-${part}`,
  });

function textState({ disabled, italicized }: CellState): CellTextState {
  if (disabled) return 'disabled';
  return italicized ? 'italicized' : 'default';
}

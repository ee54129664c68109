import { Text, type TextProps } from '../../atoms/Text';
import { type CellTextState, type CellTextVariant, cellTextLook } from './cellTextLook';

export interface CellTextProps extends TextProps {
  cellTextVariant?: CellTextVariant;
  state?: CellTextState;
  multiline?: boolean;
  /** Writes a primary line in bold, as it is unless told otherwise. */
  boldPrimary?: boolean;
}

/** One line of a cell. A text variant or a colour of its own replaces the cell's. */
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

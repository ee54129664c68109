import type { SkeletonProps } from '../../atoms/Skeleton';
import type { ColorKey } from '../../theme/colors';
import { CellText } from './CellText';
import type { CellTextState, CellTextVariant } from './cellTextLook';

export type CellLabel = string | { text: string; color: ColorKey };

export interface CellTextOptions {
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
export function getCellText(options: CellTextOptions) {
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

import type { ColorKey } from '../../theme/colors';
import { CELLS } from '../../theme/lists';

export type CellTextVariant = 'primary' | 'primaryMedium' | 'secondary' | 'eyebrow' | 'textInput';

export type CellTextState = keyof typeof CELLS.cellTextSecondary;

interface Look {
  color: ColorKey;
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
}

const LOOKS: Record<CellTextVariant, { default: Look } & Partial<Record<string, Look>>> = {
  primary: CELLS.cellTextPrimary,
  primaryMedium: CELLS.cellTextPrimaryMedium,
  secondary: CELLS.cellTextSecondary,
  eyebrow: CELLS.cellTextEyebrow,
  textInput: CELLS.cellTextInput,
};

/** How a line of a cell is written; a line without a look for its state keeps its usual one. */
export function cellTextLook(variant: CellTextVariant, state: CellTextState, isBold: boolean) {
  const looks = LOOKS[variant];
  return (!isBold && looks[`${state}Medium`]) || looks[state] || looks.default;
}

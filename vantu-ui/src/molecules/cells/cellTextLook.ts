import { CELLS } from '../../theme/cells';
import type { ColorKey } from '../../theme/colors';
import type { TextVariant } from '../../theme/typography';

export type CellTextVariant = 'primary' | 'primaryMedium' | 'secondary' | 'eyebrow' | 'textInput';

export type CellTextState = keyof typeof CELLS.cellTextSecondary;

type Look = { color: ColorKey } & Partial<Record<'fontFamily', string>>;

interface Line {
  looks: { default: Look } & Partial<Record<string, Look>>;
  /** As tall as the line, for its placeholder. */
  textVariant: TextVariant;
}

const LINES: Record<CellTextVariant, Line> = {
  primary: { looks: CELLS.cellTextPrimary, textVariant: 'title-s-bold' },
  primaryMedium: { looks: CELLS.cellTextPrimaryMedium, textVariant: 'title-m-bold' },
  secondary: { looks: CELLS.cellTextSecondary, textVariant: 'title-xs-regular' },
  eyebrow: { looks: CELLS.cellTextEyebrow, textVariant: 'title-xs-medium' },
  textInput: { looks: CELLS.cellTextInput, textVariant: 'title-s-regular' },
};

/** How a line of a cell is written; a line without a look for its state keeps its usual one. */
export function cellTextLook(variant: CellTextVariant, state: CellTextState, isBold: boolean) {
  const { looks, textVariant } = LINES[variant];
  const look = (!isBold && looks[`${state}Medium`]) || looks[state] || looks.default;
  return { ...look, variant: textVariant };
}

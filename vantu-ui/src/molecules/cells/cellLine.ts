import type { CellTextState } from './cellTextLook';
import { type CellTextOptions, getCellText } from './getCellText';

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

function textState({ disabled, italicized }: CellState): CellTextState {
  if (disabled) return 'disabled';
  return italicized ? 'italicized' : 'default';
}

/** A line of the cell whose props are given: its state and its test id follow from the cell's. */
export const cellLine = (cell: CellState, part: string, { placeholderWidth, ...line }: Line) =>
  getCellText({
    ...line,
    cellTextState: textState(cell),
    skeleton: cell.skeleton,
    skeletonOptions: { width: placeholderWidth },
    testID: `${cell.testID}-${part}`,
  });

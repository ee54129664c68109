/** US letter, in points. */
export const PAPER_WIDTH = 612;
export const PAPER_HEIGHT = 792;

/** What stands on one sheet of paper. Places are measured from its top left corner, texts at their baseline. */
export type Paper = {
  texts: { x: number; y: number; size: number; text: string; isBold?: boolean }[];
  /** Lines to write on. */
  rules: { x: number; y: number; width: number }[];
  /** Squares to tick. */
  boxes: { x: number; y: number; size: number }[];
};

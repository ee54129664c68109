export interface PopoverArrowProps {
  path: string;
  width: number;
  /** The colours at the left and the right edge. */
  colors: readonly [from: string, to: string];
}

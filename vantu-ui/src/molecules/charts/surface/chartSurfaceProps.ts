import type { ChartOption } from './chartOption';

export interface ChartSurfaceProps {
  /** A new record draws the chart anew. */
  option: ChartOption;
  width: number;
  height: number;
  /** The part to set off from the others. */
  selectedIndex?: number | null;
  /** Lets a finger on the chart ask for values; others scroll the page. */
  isTouchable?: boolean;
}

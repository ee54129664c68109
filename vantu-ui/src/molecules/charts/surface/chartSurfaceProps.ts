import type { EChartsCoreOption } from 'echarts/core';

/** What to draw, as the chart engine takes it. */
export type ChartOption = EChartsCoreOption;

export interface ChartSurfaceProps {
  /** A record with other figures draws the chart anew. */
  option: ChartOption;
  width: number;
  height: number;
  /** The part to set off from the others. */
  selectedIndex?: number | null;
  /** Lets a finger on the chart ask for values; others scroll the page. */
  isTouchable?: boolean;
  /** Is told, once drawn, how far from the left each point of the x axis is. */
  onPlot?: (placeOf: (index: number) => number) => void;
}

import type { EChartsCoreOption } from 'echarts/core';

/** What to draw, as the chart engine takes it. */
export type ChartOption = EChartsCoreOption;

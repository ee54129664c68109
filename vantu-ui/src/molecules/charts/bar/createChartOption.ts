import { COLORS } from '../../../theme/colors';
import { AXIS_LABEL_STYLE, GRID_LINE_STYLE } from '../axisLabelStyle';
import { verticalGradient } from '../verticalGradient';
import type { BarSeries } from './barAxes';

export const GRID_HEIGHT = 114;

/** What the chart shows until its data is there. */
export const EMPTY_Y_AXIS_DATA: readonly BarSeries[] = [
  { values: [], color: 'checkingBarGraphItem', legend: { name: '', color: 'accentA' } },
  { values: [], color: 'checkingBarGraphSecondaryItem', legend: { name: '', color: 'accentC' } },
];

interface BarChartData {
  xAxisData: readonly string[];
  yAxisData: readonly BarSeries[];
  yAxisLabelFormatter?: (value: number) => string;
}

export function createChartOption({ xAxisData, yAxisData, yAxisLabelFormatter }: BarChartData) {
  const color = [COLORS.colors.accentB];
  return {
    grid: { containLabel: true, top: '10', bottom: '10', left: '24', right: '12' },
    color,
    series: yAxisData.slice(0, 2).map((series) => ({
      type: 'bar',
      animationDuration: 2000,
      color,
      data: series.values,
      itemStyle: {
        color: verticalGradient(COLORS.gradients[series.color], 0.1),
        borderRadius: [4, 4, 0, 0],
      },
    })),
    xAxis: {
      type: 'category',
      data: xAxisData,
      axisLine: { show: false },
      axisTick: { show: false },
      axisLabel: AXIS_LABEL_STYLE,
    },
    yAxis: {
      type: 'value',
      position: 'right',
      nameTextStyle: { verticalAlign: 'top' },
      splitNumber: 1,
      splitLine: { show: true, lineStyle: GRID_LINE_STYLE },
      axisLabel: {
        ...AXIS_LABEL_STYLE,
        align: 'right',
        margin: 32,
        formatter: yAxisLabelFormatter,
      },
    },
  };
}

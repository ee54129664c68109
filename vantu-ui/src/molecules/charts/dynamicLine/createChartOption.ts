import { COLORS, type ColorKey } from '../../../theme/colors';
import { GRID_LINE_STYLE } from '../axisLabelStyle';
import { TOOLTIP } from '../tooltip';
import type { TimeSeriesPoint } from './timeSeries';

interface DynamicLineChartData {
  points: readonly TimeSeriesPoint[];
  color: ColorKey;
  formatPoint: (point: TimeSeriesPoint) => string;
}

const LINE_WIDTH = 3;

/** Nothing but the line, its first value as a mark to compare with, and what a finger asks for. */
export function createChartOption({ points, color: colorKey, formatPoint }: DynamicLineChartData) {
  const color = COLORS.colors[colorKey];
  const [first] = points;
  return {
    grid: { top: 16, bottom: 16, left: 8, right: 8 },
    tooltip: {
      ...TOOLTIP,
      trigger: 'axis',
      axisPointer: { type: 'line', lineStyle: { color: COLORS.colors.contentTertiary } },
      formatter: ([touched]: { dataIndex: number }[]) => {
        const point = touched && points[touched.dataIndex];
        return point ? formatPoint(point) : '';
      },
    },
    series: [
      {
        type: 'line',
        data: points.map(({ value }) => value),
        smooth: true,
        smoothMonotone: 'x',
        showSymbol: points.length === 1,
        symbol: 'circle',
        symbolSize: 10,
        lineStyle: { width: LINE_WIDTH, cap: 'round', join: 'round', color },
        itemStyle: { color },
        markLine: {
          silent: true,
          symbol: 'none',
          label: { show: false },
          lineStyle: { ...GRID_LINE_STYLE, width: 1, type: 'dashed' },
          data: first ? [{ yAxis: first.value[1] }] : [],
        },
      },
    ],
    xAxis: { type: 'value', show: false, min: 'dataMin', max: 'dataMax' },
    yAxis: { type: 'value', show: false, min: 'dataMin', max: 'dataMax' },
  };
}

import { COLORS } from '../../../theme/colors';
import { AXIS_LABEL_STYLE, GRID_LINE_STYLE } from '../axisLabelStyle';
import { TOOLTIP } from '../tooltip';
import { verticalGradient } from '../verticalGradient';

export const GRID_HEIGHT = 180;
export const COMPACT_GRID_HEIGHT = 114;
export const DEFAULT_ANIMATION_DURATION = 800;
export const EMPTY_Y_AXIS_DATA: readonly GradientBarSeries[] = [{ values: [] }];

export interface GradientBarSeries {
  values: readonly number[];
}

interface GradientBarChartData {
  xAxisData: readonly string[];
  yAxisData: readonly GradientBarSeries[];
  yAxisLabelFormatter?: (value: number) => string;
  tooltipFormatter?: (value: number) => string;
  gradientColors?: readonly string[];
  compact?: boolean;
  /** The room kept free on both sides of the bars. */
  graphPositionModifier: number;
  animationDuration: number;
  /** Lets the bars grow one after the other. */
  animationLeftToRight: boolean;
  selectingEnabled?: boolean;
}

export function createChartOption(chart: GradientBarChartData) {
  const { yAxisData, compact, graphPositionModifier, animationDuration } = chart;
  const { gradientColors = COLORS.gradients.checkingBarGraphItem, tooltipFormatter } = chart;
  const barCount = Math.max(chart.xAxisData.length, 1);
  return {
    grid: {
      containLabel: true,
      top: 10,
      bottom: 10,
      left: graphPositionModifier,
      right: graphPositionModifier,
    },
    tooltip: {
      ...TOOLTIP,
      show: chart.selectingEnabled ?? true,
      trigger: 'item',
      formatter: ({ value }: { value: number }) => tooltipFormatter?.(value) ?? String(value),
    },
    series: yAxisData.map(({ values }) => ({
      type: 'bar',
      data: values,
      barMaxWidth: compact ? 16 : 32,
      animationDuration,
      animationDelay: (index: number) =>
        chart.animationLeftToRight ? (index * animationDuration) / barCount : 0,
      selectedMode: (chart.selectingEnabled ?? true) ? 'single' : false,
      select: { itemStyle: { borderWidth: 2, borderColor: COLORS.colors.borderFocus } },
      itemStyle: { color: verticalGradient(gradientColors), borderRadius: 6 },
    })),
    xAxis: {
      type: 'category',
      data: chart.xAxisData,
      axisLine: { show: false },
      axisTick: { show: false },
      axisLabel: AXIS_LABEL_STYLE,
    },
    yAxis: {
      type: 'value',
      splitNumber: compact ? 1 : 2,
      splitLine: { show: true, lineStyle: GRID_LINE_STYLE },
      axisLabel: {
        ...AXIS_LABEL_STYLE,
        formatter: chart.yAxisLabelFormatter,
      },
    },
  };
}

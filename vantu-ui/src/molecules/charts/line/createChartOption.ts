import { COLORS, type ColorKey } from '../../../theme/colors';
import type { GradientKey } from '../../../theme/gradients';
import { TEXTS } from '../../../theme/typography';
import { AXIS_LABEL_STYLE, GRID_LINE_STYLE, verticalGradient } from '../chartLook';
import {
  isGap,
  type LineXAxis,
  type LineYAxis,
  type PlainValue,
  type RichTextStyle,
} from './lineAxes';

export const GRID_HEIGHT = 164;

const LINE_WIDTH = 3;
const SYMBOL_SIZE = 8;
const GRID = { containLabel: true, top: '10', bottom: '10', left: '24', right: '12' };

/** How a line looks. The records are the engine's own and go to it as they are. */
export interface LineLook {
  color?: ColorKey;
  smooth?: boolean;
  showAreaGradient?: boolean;
  areaStyle?: object;
  lineGradient?: GradientKey;
  showSymbol?: boolean;
  connectNulls?: boolean;
  animation?: boolean;
  dataZoom?: object | object[];
  showCustomXLabels?: boolean;
  customGridConfig?: object;
}

interface LineChartData extends LineLook {
  xAxisData: readonly string[];
  yAxisData: readonly PlainValue[];
  xAxisLabelFormatter?: LineXAxis['formatter'];
  xAxisRichText?: LineXAxis['rich'];
  xAxisInterval?: number;
  xAxisLabelMargin?: number;
  yAxisMax?: number;
  yAxisMin?: number;
  yAxisLabelFormatter?: LineYAxis['formatter'];
  yAxisLabelMargin?: number;
  yAxisSplitNumber?: number;
  yAxisInterval?: number;
  yAxisLabelAlignment?: LineYAxis['labelAlignment'];
}

export function createChartOption(chart: LineChartData) {
  const {
    color: colorKey = 'accentB',
    smooth = true,
    showAreaGradient = true,
    yAxisLabelAlignment = 'left',
    xAxisRichText = {},
    yAxisData,
    connectNulls = false,
    showSymbol = false,
  } = chart;
  const color = COLORS.colors[colorKey];
  const isLone = yAxisData.map((_, index) => isLonePoint(yAxisData, index, connectNulls));
  return {
    animation: chart.animation ?? true,
    grid: chart.customGridConfig ?? GRID,
    dataZoom: chart.dataZoom,
    color: [color],
    series: [
      {
        type: 'line',
        data: yAxisData,
        smooth,
        // A balance that never fell below zero isn't drawn there either.
        smoothMonotone: smooth ? 'x' : undefined,
        connectNulls,
        showSymbol: showSymbol || isLone.includes(true),
        showAllSymbol: true,
        symbol: 'circle',
        symbolSize: (_: unknown, { dataIndex }: { dataIndex: number }) =>
          showSymbol || isLone[dataIndex] ? SYMBOL_SIZE : 0,
        lineStyle: { width: LINE_WIDTH, cap: 'round', join: 'round', color },
        itemStyle: { color },
        areaStyle:
          chart.areaStyle ?? (showAreaGradient ? getArea(color, chart.lineGradient) : undefined),
        silent: true,
      },
    ],
    xAxis: {
      type: 'category',
      data: chart.xAxisData,
      // A label for every point stands under the middle of its share of the width.
      boundaryGap: chart.xAxisInterval === 1 || chart.xAxisData.length === 1,
      axisLine: { show: false },
      axisTick: { show: false },
      axisLabel: {
        ...AXIS_LABEL_STYLE,
        show: chart.showCustomXLabels ?? false,
        formatter: chart.xAxisLabelFormatter,
        interval: chart.xAxisInterval,
        margin: chart.xAxisLabelMargin,
        rich: Object.fromEntries(
          Object.entries(xAxisRichText).map(([name, style]) => [name, toEngineText(style)]),
        ),
      },
    },
    yAxis: {
      type: 'value',
      position: 'right',
      max: chart.yAxisMax,
      min: chart.yAxisMin,
      interval: chart.yAxisInterval,
      splitNumber: chart.yAxisSplitNumber ?? 1,
      splitLine: { show: true, lineStyle: GRID_LINE_STYLE },
      axisLabel: {
        ...AXIS_LABEL_STYLE,
        align: yAxisLabelAlignment,
        margin: chart.yAxisLabelMargin ?? (yAxisLabelAlignment === 'right' ? 32 : 8),
        formatter: chart.yAxisLabelFormatter,
      },
    },
  };
}

const toEngineText = ({ color, textVariant, fontWeight }: RichTextStyle) => ({
  ...TEXTS.textVariants[textVariant],
  fontWeight,
  color: COLORS.colors[color],
});

/** A wash of the line's own colour, unless the theme has a gradient for it. */
const getArea = (color: string, lineGradient?: GradientKey) => ({
  color: verticalGradient(
    lineGradient ? COLORS.gradients[lineGradient] : [`${color}40`, `${color}00`],
  ),
});

/** A point without a neighbour to draw a line to. */
export function isLonePoint(values: readonly PlainValue[], index: number, connectNulls = false) {
  if (isGap(values[index])) return false;
  if (connectNulls) return values.every((value, other) => other === index || isGap(value));
  return isGap(values[index - 1]) && isGap(values[index + 1]);
}

import { Text } from '../../atoms/Text';
import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';
import { COLORS } from '../../theme/colors';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { Card } from '../cards/Card';
import { ChartArea } from './ChartArea';
import { AXIS_LABEL_STYLE, GRID_LINE_STYLE, TOOLTIP, verticalGradient } from './chartLook';

const loadCanvas = () => import('./surface/canvases/barsToTouch');

interface GradientBarSeries {
  values: readonly number[];
}

interface GradientBarChartProps {
  title?: string;
  xAxis: { data: readonly string[] };
  yAxis: {
    data: readonly GradientBarSeries[];
    labelFormatter?: (value: number) => string;
    tooltipFormatter?: (value: number) => string;
  };
  gradientColors?: readonly string[];
  isDataReady?: boolean;
  compact?: boolean;
  width?: number;
  animationOptions?: { duration?: number; leftToRight?: boolean };
  selectingEnabled?: boolean;
  chartAccessibilityLabel?: string;
  testID?: string;
}

const GRID_HEIGHT = 180;
const COMPACT_GRID_HEIGHT = 114;
const DEFAULT_ANIMATION_DURATION = 800;
const EMPTY_Y_AXIS_DATA: readonly GradientBarSeries[] = [{ values: [] }];

/** Bars that tell their value when they are touched. */
export function GradientBarChart(props: GradientBarChartProps) {
  const {
    title,
    xAxis,
    yAxis,
    isDataReady = true,
    compact = false,
    animationOptions,
    selectingEnabled = true,
    testID,
    gradientColors,
    chartAccessibilityLabel,
  } = props;
  const { spacing } = useDesignTheme();
  const window = useThemedWindowDimensions();
  const width = props.width ?? window.width - 2 * spacing.gutter;
  const yAxisData = isDataReady ? yAxis.data : EMPTY_Y_AXIS_DATA;
  const tell = (value?: number) =>
    value === undefined ? '' : (yAxis.tooltipFormatter?.(value) ?? String(value));
  const option = createChartOption({
    xAxisData: xAxis.data,
    yAxisData,
    yAxisLabelFormatter: yAxis.labelFormatter,
    tooltipFormatter: yAxis.tooltipFormatter,
    gradientColors,
    compact,
    graphPositionModifier: spacing.s,
    animationDuration: animationOptions?.duration ?? DEFAULT_ANIMATION_DURATION,
    animationLeftToRight: animationOptions?.leftToRight ?? false,
    selectingEnabled,
  });
  return (
    <Card
      maxWidth={width}
      backgroundColor="backgroundSecondary"
      testID={`${testID}-gradient-bar-chart-card`}
    >
      <Text
        variant={compact ? 'title-s-medium' : 'title-s-bold'}
        color={compact ? 'contentTertiary' : 'contentPrimary'}
        marginTop="s"
        marginBottom={compact ? 's' : 'm'}
        testID={`${testID}-gradient-bar-chart-header`}
      >
        {title}
      </Text>
      <ChartArea
        loadCanvas={loadCanvas}
        option={option}
        height={compact ? COMPACT_GRID_HEIGHT : GRID_HEIGHT}
        isEmpty={yAxisData.every(({ values }) => values.length === 0)}
        widest={width}
        isTouchable={selectingEnabled}
        chartAccessibilityLabel={chartAccessibilityLabel}
        summary={xAxis.data
          .map((name, index) =>
            [name, ...yAxisData.map(({ values }) => tell(values[index]))].join(' '),
          )
          .join(', ')}
      />
    </Card>
  );
}

interface ChartData {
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

function createChartOption(chart: ChartData) {
  const {
    yAxisData,
    compact,
    graphPositionModifier,
    animationDuration,
    gradientColors = COLORS.gradients.checkingBarGraphItem,
    tooltipFormatter,
  } = chart;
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

import { Text } from '../../../atoms/Text';
import { useThemedWindowDimensions } from '../../../hooks/useThemedWindowDimensions';
import { useDesignTheme } from '../../../theme/useDesignTheme';
import { Card } from '../../cards/Card';
import { ChartArea } from '../ChartArea';
import {
  COMPACT_GRID_HEIGHT,
  createChartOption,
  DEFAULT_ANIMATION_DURATION,
  EMPTY_Y_AXIS_DATA,
  GRID_HEIGHT,
  type GradientBarSeries,
} from './createChartOption';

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

/** Bars that tell their value when they are touched. */
export function GradientBarChart(props: GradientBarChartProps) {
  const { title, xAxis, yAxis, isDataReady = true, compact = false, animationOptions } = props;
  const { selectingEnabled = true, testID } = props;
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
    gradientColors: props.gradientColors,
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
        option={option}
        height={compact ? COMPACT_GRID_HEIGHT : GRID_HEIGHT}
        isEmpty={yAxisData.every(({ values }) => values.length === 0)}
        widest={width}
        isTouchable={selectingEnabled}
        chartAccessibilityLabel={props.chartAccessibilityLabel}
        summary={xAxis.data
          .map((name, index) =>
            [name, ...yAxisData.map(({ values }) => tell(values[index]))].join(' '),
          )
          .join(', ')}
      />
    </Card>
  );
}

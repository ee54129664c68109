import { Box } from '../../atoms/Box';
import { COLORS, type ColorKey } from '../../theme/colors';
import { isWeb } from '../../utils/platform';
import { useChartWidth } from './ChartArea';
import { ChartPicture } from './ChartPicture';
import { GRID_LINE_STYLE } from './chartLook';
import { LABEL_HEIGHT, type Plot, PointFinder } from './PointFinder';
import { ChartSurface } from './surface/ChartSurface';
import { type DatedValue, getAveraged10Items } from './timeSeries';

const loadCanvas = () => import('./surface/canvases/lineOverTime');

interface DynamicLineChartProps<Point extends DatedValue> {
  /** The oldest first. */
  data: readonly Point[];
  color?: ColorKey;
  height?: number;
  lineWidth?: number;
  /** Draws the trend alone, by ten points. */
  compact?: boolean;
  /** Tells a finger's point by its time. */
  formatDate?: (date: Date) => string;
  /** Lets a finger on a phone follow the line; told nothing when it leaves. */
  onPointSelected?: (point: Point | undefined) => void;
  /** How a value is said to who can't see the line. */
  formatValue?: (value: number) => string;
  chartAccessibilityLabel?: string;
  testID?: string;
}

/** A figure over time, on a line of its own. */
export function DynamicLineChart<Point extends DatedValue>(props: DynamicLineChartProps<Point>) {
  const {
    data,
    color = 'accentB',
    height = 168,
    lineWidth = 3,
    compact = false,
    formatDate = String,
    formatValue = String,
    onPointSelected,
    chartAccessibilityLabel,
    testID,
  } = props;
  const { chartWidth, measureRoom } = useChartWidth();
  const series = data.map(({ date, value }, index) => ({ date, value: [index, value] as const }));
  const points = (compact ? getAveraged10Items(series) : series).map(({ value }) => value);
  const plot = plotOf(points.map(([, value]) => value));
  const isFollowed = onPointSelected !== undefined && !isWeb;
  const ends = data.filter((_, index) => index === 0 || index === data.length - 1);
  return (
    <ChartPicture
      chartAccessibilityLabel={chartAccessibilityLabel}
      summary={ends
        .map(({ date, value }) => `${formatDate(date)}: ${formatValue(value)}`)
        .join(', ')}
      onLayout={measureRoom}
      style={isFollowed && { paddingTop: LABEL_HEIGHT }}
      testID={testID}
    >
      <Box height={height}>
        {chartWidth > 0 ? (
          <ChartSurface
            loadCanvas={loadCanvas}
            option={createChartOption({ points, plot, color: COLORS.colors[color], lineWidth })}
            width={chartWidth}
            height={height}
          />
        ) : null}
        {isFollowed ? (
          <PointFinder
            data={data}
            plot={plot}
            width={chartWidth}
            height={height}
            formatDate={formatDate}
            onPointSelected={onPointSelected}
            testID={`${testID}-finder`}
          />
        ) : null}
      </Box>
    </ChartPicture>
  );
}

/** The values between the plot's edges. What never changed runs through its middle. */
function plotOf(values: readonly number[]): Plot {
  const [lowest, highest] = values.length ? [Math.min(...values), Math.max(...values)] : [0, 0];
  const margin = lowest === highest ? 1 : 0;
  return { left: 8, top: 16, lowest: lowest - margin, highest: highest + margin };
}

interface ChartData {
  points: readonly (readonly [x: number, y: number])[];
  plot: Plot;
  color: string;
  lineWidth: number;
}

/** Nothing but the line, and its first value as a mark to compare with. */
function createChartOption({ points, plot, color, lineWidth }: ChartData) {
  const { left, top } = plot;
  const [first] = points;
  return {
    grid: { top, bottom: top, left, right: left },
    // The line is drawn once; prices that come in later only move it.
    animationDuration: 600,
    animationDurationUpdate: 0,
    series: [
      {
        type: 'line',
        data: points,
        smooth: true,
        smoothMonotone: 'x',
        // Thousands of points leave no more of them than can be told apart.
        sampling: 'lttb',
        showSymbol: points.length === 1,
        symbol: 'circle',
        symbolSize: 10,
        silent: true,
        lineStyle: { width: lineWidth, cap: 'round', join: 'round', color },
        itemStyle: { color },
        markLine: {
          silent: true,
          symbol: 'none',
          animation: false,
          label: { show: false },
          lineStyle: { ...GRID_LINE_STYLE, width: 1, type: 'dashed' },
          data: first ? [{ yAxis: first[1] }] : [],
        },
      },
    ],
    xAxis: { type: 'value', show: false, min: 'dataMin', max: 'dataMax' },
    yAxis: { type: 'value', show: false, min: plot.lowest, max: plot.highest },
  };
}

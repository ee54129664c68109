import { COLORS, type ColorKey } from '../../theme/colors';
import { useChartWidth } from './ChartArea';
import { ChartPicture } from './ChartPicture';
import { GRID_LINE_STYLE, TOOLTIP } from './chartLook';
import { ChartSurface } from './surface/ChartSurface';
import { getAveraged10Items, type TimeSeriesPoint } from './timeSeries';

const loadCanvas = () => import('./surface/canvases/lineToTouch');

interface DynamicLineChartProps {
  data: readonly TimeSeriesPoint[];
  color?: ColorKey;
  height?: number;
  /** Draws the trend alone: ten points, without asking for values. */
  compact?: boolean;
  /** What a touched point is told as. */
  formatPoint?: (point: TimeSeriesPoint) => string;
  chartAccessibilityLabel?: string;
  testID?: string;
}

/** A figure over time that can be followed with the finger. */
export function DynamicLineChart(props: DynamicLineChartProps) {
  const { data, color = 'accentB', height = 168, compact = false } = props;
  const { formatPoint = formatValue, chartAccessibilityLabel, testID } = props;
  const { chartWidth, measureRoom } = useChartWidth();
  const points = compact ? getAveraged10Items(data) : data;
  const ends = data.filter((_, index) => index === 0 || index === data.length - 1);
  return (
    <ChartPicture
      chartAccessibilityLabel={chartAccessibilityLabel}
      summary={ends.map(formatPoint).join(', ')}
      height={height}
      onLayout={measureRoom}
      testID={testID}
    >
      {chartWidth > 0 ? (
        <ChartSurface
          loadCanvas={loadCanvas}
          option={createChartOption({ points, color, formatPoint })}
          width={chartWidth}
          height={height}
          isTouchable={!compact}
        />
      ) : null}
    </ChartPicture>
  );
}

const formatValue = ({ value }: TimeSeriesPoint) => String(value[1]);

interface ChartData {
  points: readonly TimeSeriesPoint[];
  color: ColorKey;
  formatPoint: (point: TimeSeriesPoint) => string;
}

const LINE_WIDTH = 3;

/** Nothing but the line, its first value as a mark to compare with, and what a finger asks for. */
function createChartOption({ points, color: colorKey, formatPoint }: ChartData) {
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

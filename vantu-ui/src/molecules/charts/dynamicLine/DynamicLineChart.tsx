import type { ColorKey } from '../../../theme/colors';
import { ChartPicture } from '../ChartPicture';
import { ChartSurface } from '../surface/ChartSurface';
import { useChartWidth } from '../useChartWidth';
import { createChartOption } from './createChartOption';
import { getAveraged10Items, type TimeSeriesPoint } from './timeSeries';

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

const formatValue = ({ value }: TimeSeriesPoint) => String(value[1]);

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
          option={createChartOption({ points, color, formatPoint })}
          width={chartWidth}
          height={height}
          isTouchable={!compact}
        />
      ) : null}
    </ChartPicture>
  );
}

import { Divider } from '../../atoms/Divider';
import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';
import { COLORS, type ColorKey } from '../../theme/colors';
import type { GradientKey } from '../../theme/gradients';
import { Card } from '../cards/Card';
import { Header } from '../Header';
import { ChartArea } from './ChartArea';
import { AXIS_LABEL_STYLE, GRID_LINE_STYLE, verticalGradient } from './chartLook';
import Legend from './Legend';
import { tellValue } from './tellValue';

const loadCanvas = () => import('./surface/canvases/bars');

interface BarSeries {
  values: readonly number[];
  /** The gradient that fills the bars. */
  color: GradientKey;
  /** The note follows the name, such as the latest value written out. */
  legend: { name: string; note?: string; color: ColorKey };
}

interface BarXAxis {
  data: readonly string[];
}

interface BarYAxis {
  /** Two series, drawn side by side. */
  data: readonly BarSeries[];
  formatter?: (value: number) => string;
  /** Writes a value in full for screen readers, where the axis shortens it. */
  spokenFormatter?: (value: number) => string;
}

interface BarProps {
  eyebrow?: string;
  xAxis: BarXAxis;
  yAxis: BarYAxis;
  isDataReady?: boolean;
  chartAccessibilityLabel?: string;
  testID?: string;
}

const GRID_HEIGHT = 114;

/** What the chart shows until its data is there. */
const EMPTY_Y_AXIS_DATA: readonly BarSeries[] = [
  { values: [], color: 'checkingBarGraphItem', legend: { name: '', color: 'accentA' } },
  { values: [], color: 'checkingBarGraphSecondaryItem', legend: { name: '', color: 'accentC' } },
];

/** Two series of bars side by side, such as money in and money out. */
export function Bar(props: BarProps) {
  const { eyebrow, xAxis, yAxis, isDataReady = true, chartAccessibilityLabel, testID } = props;
  const { width } = useThemedWindowDimensions();
  const yAxisData = isDataReady ? yAxis.data : EMPTY_Y_AXIS_DATA;
  const option = createChartOption({
    xAxisData: xAxis.data,
    yAxisData,
    yAxisLabelFormatter: yAxis.formatter,
  });
  return (
    <Card
      maxWidth={width}
      backgroundColor="backgroundSecondary"
      testID={`${testID}-bar-chart-card`}
    >
      <Header eyebrow={eyebrow} testID={`${testID}-bar-chart-header`} />
      <ChartArea
        loadCanvas={loadCanvas}
        option={option}
        height={GRID_HEIGHT}
        isEmpty={yAxisData.every(({ values }) => values.length === 0)}
        isLoading={!isDataReady}
        chartAccessibilityLabel={chartAccessibilityLabel}
        summary={isDataReady ? describeBars(xAxis, yAxis) : undefined}
      />
      <Divider />
      <Legend
        items={yAxis.data.map(({ legend: { name, note, color } }) => ({
          label: note ? `${name} ${note}` : name,
          color,
        }))}
        testID={`${testID}-bar-chart`}
      />
    </Card>
  );
}

interface ChartData {
  xAxisData: readonly string[];
  yAxisData: readonly BarSeries[];
  yAxisLabelFormatter?: (value: number) => string;
}

function createChartOption({ xAxisData, yAxisData, yAxisLabelFormatter }: ChartData) {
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

/** Says how high the bars of each category are. */
const describeBars = (xAxis: BarXAxis, yAxis: BarYAxis) =>
  xAxis.data
    .map((category, index) => {
      const bars = yAxis.data.flatMap(({ values, legend }) => {
        const value = values[index];
        return value === undefined ? [] : `${legend.name} ${tellValue(value, yAxis)}`;
      });
      return [category, ...bars].join(', ');
    })
    .join('. ');

import { Divider } from '../../../atoms/Divider';
import { useThemedWindowDimensions } from '../../../hooks/useThemedWindowDimensions';
import { Card } from '../../cards/Card';
import { Header } from '../../Header';
import { ChartArea } from '../ChartArea';
import Legend from '../Legend';
import type { BarXAxis, BarYAxis } from './barAxes';
import { createChartOption, EMPTY_Y_AXIS_DATA, GRID_HEIGHT } from './createChartOption';
import { describeBars } from './describeBars';

interface BarProps {
  eyebrow?: string;
  xAxis: BarXAxis;
  yAxis: BarYAxis;
  isDataReady?: boolean;
  chartAccessibilityLabel?: string;
  testID?: string;
}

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
        option={option}
        height={GRID_HEIGHT}
        isEmpty={yAxisData.every(({ values }) => values.length === 0)}
        isLoading={!isDataReady}
        chartAccessibilityLabel={chartAccessibilityLabel}
        summary={isDataReady ? describeBars(xAxis, yAxis) : undefined}
      />
      <Divider />
      <Legend
        items={yAxis.data.map(({ legend }) => ({ label: legend.name, color: legend.color }))}
        testID={`${testID}-bar-chart`}
      />
    </Card>
  );
}

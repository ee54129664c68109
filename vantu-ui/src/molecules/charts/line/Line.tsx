import { Children, type ReactNode, useState } from 'react';
import { Divider } from '../../../atoms/Divider';
import { useThemedWindowDimensions } from '../../../hooks/useThemedWindowDimensions';
import { Card } from '../../cards/Card';
import { Header } from '../../Header';
import { ChartArea } from '../ChartArea';
import { tellValue } from '../tellValue';
import { createChartOption, GRID_HEIGHT, type LineLook } from './createChartOption';
import { getLabels, getPlainValue, isGap, type LineXAxis, type LineYAxis } from './lineAxes';
import { XAxisLabels } from './XAxisLabels';

const loadCanvas = () => import('../surface/canvases/line');

interface LineProps extends LineLook {
  xAxis: LineXAxis;
  yAxis: LineYAxis;
  title?: string;
  eyebrow?: string;
  isDataReady?: boolean;
  /** Shows a row of labels under the chart. */
  showChartXLabels?: boolean;
  /** Prints each value under its label of the x axis, and none beside the chart. */
  showYAxisOnXAxis?: boolean;
  chartAccessibilityLabel?: string;
  testID?: string;
  /** Content under the chart, on the same card. */
  children?: ReactNode;
}

/** How one figure went, on a card. */
export function Line(props: LineProps) {
  const {
    xAxis,
    yAxis,
    title,
    eyebrow,
    isDataReady = true,
    children,
    testID,
    showChartXLabels = true,
    showYAxisOnXAxis = false,
    chartAccessibilityLabel,
    ...look
  } = props;
  const { width } = useThemedWindowDimensions();
  const { place, onPlot } = useLabelRow(xAxis);
  const yAxisData = isDataReady ? yAxis.data.slice(0, xAxis.data.length).map(getPlainValue) : [];
  const option = createChartOption({
    ...look,
    xAxisData: xAxis.data,
    yAxisData,
    yAxisMax: yAxis.max,
    yAxisMin: yAxis.min,
    yAxisLabelFormatter: showYAxisOnXAxis ? () => '' : yAxis.formatter,
    xAxisLabelFormatter: xAxis.formatter,
    xAxisRichText: xAxis.rich,
    xAxisInterval: xAxis.interval,
    xAxisLabelMargin: xAxis.labelMargin,
    yAxisLabelMargin: yAxis.labelMargin,
    yAxisSplitNumber: yAxis.splitNumber,
    yAxisInterval: yAxis.interval,
    yAxisLabelAlignment: yAxis.labelAlignment,
  });
  // Labels of the engine's own stand at every point and carry its markup.
  const spokenAxis = look.showCustomXLabels
    ? { data: xAxis.data, interval: 1, formatter: xAxis.spokenFormatter }
    : xAxis;
  return (
    <Card
      maxWidth={width}
      backgroundColor="backgroundSecondary"
      marginBottom="none"
      testID={`${testID}-line-chart-card`}
    >
      <Header eyebrow={eyebrow} title={title} testID={`${testID}-line-chart-header`} />
      <ChartArea
        loadCanvas={loadCanvas}
        option={option}
        height={GRID_HEIGHT}
        isEmpty={yAxisData.length === 0}
        chartAccessibilityLabel={chartAccessibilityLabel}
        summary={isDataReady ? describeLine(spokenAxis, yAxis) : undefined}
        onPlot={onPlot}
        paddingBottom="s"
      >
        {showChartXLabels ? (
          <XAxisLabels
            xAxis={xAxis}
            yAxis={yAxis}
            showYAxisOnXAxis={showYAxisOnXAxis}
            style={[{ paddingRight: xAxis.labelMargin }, place]}
            testID={testID}
          />
        ) : null}
      </ChartArea>
      {Children.toArray(children).length > 0 ? (
        <>
          <Divider marginTop="s" />
          {children}
        </>
      ) : null}
    </Card>
  );
}

/** Lays the row of labels under the line itself, whose y axis takes room beside it. */
function useLabelRow({ data, interval }: LineXAxis) {
  const [place, setPlace] = useState<{ marginLeft: number; width: number }>();
  const last = data.length - 1;

  const onPlot = (placeOf: (index: number) => number) => {
    if (last < 0) return setPlace(undefined);
    const [start, end] = [placeOf(0), placeOf(last)];
    if (last === 0) return setPlace({ marginLeft: 0, width: 2 * start });
    // Where every point has a label, the first and the last stand under the middle of theirs.
    const margin = interval === 1 ? (end - start) / last / 2 : 0;
    setPlace({ marginLeft: start - margin, width: end - start + 2 * margin });
  };

  return { place, onPlot };
}

/** Says what a line shows at each of its labels. */
const describeLine = (xAxis: LineXAxis, yAxis: LineYAxis) =>
  getLabels(xAxis)
    .map(({ label, index }) => ({ label, value: getPlainValue(yAxis.data[index] ?? null) }))
    .flatMap(({ label, value }) => (isGap(value) ? [] : `${label}: ${tellValue(value, yAxis)}`))
    .join(', ');

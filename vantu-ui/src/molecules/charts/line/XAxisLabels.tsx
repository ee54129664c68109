import { Box, type BoxProps } from '../../../atoms/Box';
import type { LineXAxis, LineYAxis } from './lineAxes';
import { renderYAxisOnXLabel } from './renderYAxisOnXLabel';
import XAxisLabel from './XAxisLabel';
import XAxisLabelsBox from './XAxisLabelsBox';

interface XAxisLabelsProps extends BoxProps {
  xAxis: LineXAxis;
  yAxis: LineYAxis;
  showYAxisOnXAxis?: boolean;
}

export function XAxisLabels(props: XAxisLabelsProps) {
  const { xAxis, yAxis, showYAxisOnXAxis, testID, ...box } = props;
  const { data, formatter, interval = 0, intervalCompare = 0 } = xAxis;
  const labels = data
    .map((value, index) => ({ value, index }))
    .filter(({ index }) => index % interval === intervalCompare);
  return (
    <XAxisLabelsBox {...box} showYAxisOnXAxis={showYAxisOnXAxis} testID={testID}>
      {labels.map(({ value, index }) => (
        <Box key={index} alignItems="center">
          <XAxisLabel testID={testID}>{formatter ? formatter(value, index) : value}</XAxisLabel>
          {showYAxisOnXAxis && index in yAxis.data
            ? renderYAxisOnXLabel(yAxis, index, testID)
            : null}
        </Box>
      ))}
    </XAxisLabelsBox>
  );
}

import { Box, type BoxProps } from '../../../atoms/Box';
import { getLabels } from './getLabels';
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
  return (
    <XAxisLabelsBox {...box} showYAxisOnXAxis={showYAxisOnXAxis} testID={testID}>
      {getLabels(xAxis).map(({ label, index }) => (
        <Box key={index} alignItems="center" flexShrink={1} paddingHorizontal="xtiny">
          <XAxisLabel textAlign="center" testID={testID}>
            {label}
          </XAxisLabel>
          {showYAxisOnXAxis && index in yAxis.data
            ? renderYAxisOnXLabel(yAxis, index, testID)
            : null}
        </Box>
      ))}
    </XAxisLabelsBox>
  );
}

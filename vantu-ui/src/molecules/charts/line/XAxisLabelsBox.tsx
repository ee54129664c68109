import { Box, type BoxProps } from '../../../atoms/Box';
import { TYPOGRAPHY } from '../../../theme/typography';

interface XAxisLabelsBoxProps extends BoxProps {
  showYAxisOnXAxis?: boolean;
}

/** A row of labels, spread like the points they belong to. It keeps its place while there are none. */
export default function XAxisLabelsBox(props: XAxisLabelsBoxProps) {
  const { showYAxisOnXAxis = false, testID, ...box } = props;
  return (
    <Box
      {...box}
      flexDirection="row"
      justifyContent="space-around"
      minHeight={TYPOGRAPHY['title-xs-medium'].lineHeight * (showYAxisOnXAxis ? 2 : 1)}
      marginEnd={showYAxisOnXAxis ? 's' : 'xl'}
      testID={`${testID}--chart-x-axis-labels-container`}
    />
  );
}

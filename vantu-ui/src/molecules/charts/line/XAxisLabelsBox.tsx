import { Box, type BoxProps } from '../../../atoms/Box';

interface XAxisLabelsBoxProps extends BoxProps {
  showYAxisOnXAxis?: boolean;
}

/** A row of labels, spread like the points they belong to. */
export default function XAxisLabelsBox(props: XAxisLabelsBoxProps) {
  const { showYAxisOnXAxis = false, testID, ...box } = props;
  return (
    <Box
      {...box}
      flexDirection="row"
      justifyContent="space-around"
      marginEnd={showYAxisOnXAxis ? 's' : 'xl'}
      testID={`${testID}--chart-x-axis-labels-container`}
    />
  );
}

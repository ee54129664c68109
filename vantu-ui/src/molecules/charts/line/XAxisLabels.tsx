import { Box, type BoxProps } from '../../../atoms/Box';
import { Text, type TextProps } from '../../../atoms/Text';
import { useIsEnlarged } from '../../../hooks/useIsEnlarged';
import { TYPOGRAPHY } from '../../../theme/typography';
import {
  getLabels,
  getPlainValue,
  isValueObject,
  type LineXAxis,
  type LineYAxis,
} from './lineAxes';

interface XAxisLabelsProps extends BoxProps {
  xAxis: LineXAxis;
  yAxis: LineYAxis;
  showYAxisOnXAxis?: boolean;
}

export function XAxisLabels(props: XAxisLabelsProps) {
  const { xAxis, yAxis, showYAxisOnXAxis, testID, ...box } = props;
  const isEnlarged = useIsEnlarged();
  return (
    <XAxisLabelsBox {...box} showYAxisOnXAxis={showYAxisOnXAxis} testID={testID}>
      {getLabels(xAxis).map(({ label, index }, place) => (
        <Box
          key={index}
          alignItems="center"
          flexShrink={1}
          paddingHorizontal="xtiny"
          // Each second one needs the place of its neighbor there.
          opacity={isEnlarged && place % 2 > 0 ? 0 : undefined}
        >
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

interface XAxisLabelsBoxProps extends BoxProps {
  showYAxisOnXAxis?: boolean;
}

/** A row of labels, spread like the points they belong to. It keeps its place while there are none. */
function XAxisLabelsBox(props: XAxisLabelsBoxProps) {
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

function XAxisLabel({ testID, ...text }: TextProps) {
  return (
    <Text
      color="contentTertiary"
      variant="title-xs-medium"
      {...text}
      testID={`${testID}-chart-x-axis-label`}
    />
  );
}

/** The value that belongs under a label of the x axis. */
function renderYAxisOnXLabel(yAxis: LineYAxis, index: number, testID?: string) {
  const entry = yAxis.data[index] ?? null;
  const value = getPlainValue(entry) ?? '';
  const isDisabled = isValueObject(entry) && entry.showLabelAsDisabled;
  return (
    <XAxisLabel
      variant="title-xs-bold"
      color={isDisabled ? 'contentTertiary' : 'primaryA'}
      testID={testID}
    >
      {yAxis.formatter ? yAxis.formatter(value) : value}
    </XAxisLabel>
  );
}

import type { LineYAxis } from './lineAxes';
import { getPlainValue, isValueObject } from './valueRecord';
import XAxisLabel from './XAxisLabel';

/** The value that belongs under a label of the x axis. */
export function renderYAxisOnXLabel(yAxis: LineYAxis, index: number, testID?: string) {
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

import { getLabels } from './getLabels';
import type { LineXAxis, LineYAxis } from './lineAxes';
import { getPlainValue, isGap } from './valueRecord';

/** Says what a line shows at each of its labels. */
export function describeLine(xAxis: LineXAxis, { data, formatter, ...yAxis }: LineYAxis) {
  const { spokenFormatter = formatter ?? String } = yAxis;
  return getLabels(xAxis)
    .map(({ label, index }) => ({ label, value: getPlainValue(data[index] ?? null) }))
    .flatMap(({ label, value }) => (isGap(value) ? [] : `${label}: ${spokenFormatter(value)}`))
    .join(', ');
}

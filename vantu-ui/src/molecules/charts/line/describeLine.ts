import { tellValue } from '../tellValue';
import { getLabels } from './getLabels';
import type { LineXAxis, LineYAxis } from './lineAxes';
import { getPlainValue, isGap } from './valueRecord';

/** Says what a line shows at each of its labels. */
export const describeLine = (xAxis: LineXAxis, yAxis: LineYAxis) =>
  getLabels(xAxis)
    .map(({ label, index }) => ({ label, value: getPlainValue(yAxis.data[index] ?? null) }))
    .flatMap(({ label, value }) => (isGap(value) ? [] : `${label}: ${tellValue(value, yAxis)}`))
    .join(', ');

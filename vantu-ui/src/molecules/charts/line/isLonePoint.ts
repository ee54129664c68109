import type { PlainValue } from './lineAxes';
import { isGap } from './valueRecord';

/** A point without a neighbour to draw a line to. */
export function isLonePoint(values: readonly PlainValue[], index: number, connectNulls = false) {
  if (isGap(values[index])) return false;
  if (connectNulls) return values.every((value, other) => other === index || isGap(value));
  return isGap(values[index - 1]) && isGap(values[index + 1]);
}

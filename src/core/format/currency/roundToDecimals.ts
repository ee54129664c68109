/**
 * Rounds as a person would on paper, halves away from zero: 1.005 gives 1.01, although the machine
 * holds a little less than 1.005.
 */
export function roundToDecimals(value: number, decimals: number): number {
  'worklet';
  const factor = 10 ** decimals;
  const scaled = Number((Math.abs(value) * factor).toPrecision(15));
  return (Math.sign(value) * Math.round(scaled)) / factor;
}

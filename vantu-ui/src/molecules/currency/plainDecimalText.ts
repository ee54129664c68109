/** The digits and points of an amount. The language writes very small numbers as "5e-7". */
export function plainDecimalText(value: string | number): string {
  'worklet';
  const [mantissa = '', exponent] = String(value).split('e-');
  const digits = mantissa.replace(/[^0-9.]/g, '');
  if (!exponent) return digits;
  return `0.${'0'.repeat(Number(exponent) - 1)}${digits.replace('.', '')}`;
}

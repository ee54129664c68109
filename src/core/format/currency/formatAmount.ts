import { roundToDecimals } from './roundToDecimals';

type AmountFormat = { decimals: number; symbol?: string; separator?: string };

/** An amount with its sign in front, its symbol and its thousands apart: "-$1,234.50". */
export function formatAmount(
  value: number,
  { decimals, symbol = '', separator = ',' }: AmountFormat,
): string {
  'worklet';
  const rounded = roundToDecimals(value, decimals);
  const [whole = '', fraction] = Math.abs(rounded).toFixed(decimals).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, () => separator);
  return `${rounded < 0 ? '-' : ''}${symbol}${grouped}${fraction ? `.${fraction}` : ''}`;
}

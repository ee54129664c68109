import { formatAmount } from './formatAmount';

/** A count with its thousands apart, and with decimals only where it has some. */
export const toFormatValuePattern = (value: number): string =>
  formatAmount(value, { decimals: 2 }).replace(/\.?0+$/, '');

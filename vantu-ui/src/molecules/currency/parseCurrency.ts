import { plainDecimalText } from './plainDecimalText';

/** The number that an amount's text stands for. */
export function parseCurrency(value?: string | number): number {
  return value ? Number.parseFloat(plainDecimalText(value)) : 0;
}

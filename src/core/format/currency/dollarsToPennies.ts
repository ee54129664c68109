import { toCurrencyNumber } from './toCurrencyNumber';

/** Whole pennies, in which amounts are compared: sums of dollars are a little off. */
export const dollarsToPennies = (dollars: number): number =>
  Math.round(toCurrencyNumber(dollars) * 100);

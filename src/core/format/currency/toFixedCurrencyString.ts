import { roundToDecimals } from './roundToDecimals';

/** A rate or an amount with exactly so many decimals, without symbol. */
export const toFixedCurrencyString = ({ value, precision }: { value: number; precision: number }) =>
  roundToDecimals(value, precision).toFixed(precision);

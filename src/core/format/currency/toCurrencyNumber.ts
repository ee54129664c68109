import { roundToDecimals } from './roundToDecimals';

/** A computed amount, rounded to whole cents. */
export const toCurrencyNumber = (dollars: number): number => roundToDecimals(dollars, 2);

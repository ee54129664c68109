import { dollarsToPennies } from '@/core/format/currency';

/** Compares dollars to the cent. Nothing is above a bound that isn't known. */
export const isAbove = (amount: number, bound: number | null | undefined): boolean =>
  typeof bound === 'number' && dollarsToPennies(amount) > dollarsToPennies(bound);

import { toCurrencyNumber } from '@/core/format/currency';

/** What an advance of so many dollars costs. */
export const getCashAdvanceFee = (amount: number, feePercentage: number): number =>
  toCurrencyNumber((amount * feePercentage) / 100);

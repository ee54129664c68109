import { toCurrencyFormat } from '@/core/format/currency';
import { toPercent } from '@/domain/transactions/transactionFormats';
import type { PayAutosaveAmount } from '../endpoints';

type AmountType = PayAutosaveAmount['amount_type'];

/** What most people choose. */
export const PRESETS: Record<AmountType, number[]> = {
  FIXED: [10, 20, 50],
  PERCENTAGE: [2, 5, 10],
};

export const formatPayAutosaveAmount = (amount: number, type: AmountType): string =>
  type === 'FIXED' ? toCurrencyFormat(amount, !Number.isInteger(amount)) : toPercent(amount);

/** A whole paycheck is the most that can be put aside. */
export const isTooMuch = ({ amount_type, amount }: PayAutosaveAmount): boolean =>
  amount_type === 'PERCENTAGE' && amount > 100;

import { endOfDay } from 'date-fns/endOfDay';
import { currentDate } from '@/core/dates/dateArithmetic';
import { toCurrencyFormat, toCurrencyNumber } from '@/core/format/currency';
import { isDebitCard } from './accountKinds';
import type { TransferAccount } from './TransferAccount';

/** Nobody knows what a card holds, nor what an account will hold on a later day. */
export const requiresBalanceCheck = ({
  fromAccount,
  isRecurring,
  startDate,
}: {
  fromAccount: TransferAccount;
  isRecurring: boolean;
  startDate?: Date;
}): boolean =>
  !fromAccount.isDebitCard &&
  !(isRecurring && startDate !== undefined && startDate > endOfDay(currentDate()));

/** Whether what may be taken from debit cards limits the transfer. */
export const shouldRunAFTRules = (fromAccount?: TransferAccount): boolean =>
  isDebitCard(fromAccount);

export const hasCents = (dollars: number): boolean => Math.round(dollars * 100) % 100 !== 0;

/** What a push to a debit card costs, in dollars; nothing until the back end has told its fees. */
export const getDebitOCTFeeAmount = (
  dollars: number,
  feePercentage?: number,
  minimumFee?: number,
): number | undefined =>
  feePercentage === undefined || minimumFee === undefined
    ? undefined
    : Math.max(toCurrencyNumber((dollars * feePercentage) / 100), minimumFee);

/** The same as text. */
export function getDebitOCTtransferFee(
  ...terms: Parameters<typeof getDebitOCTFeeAmount>
): string | undefined {
  const fee = getDebitOCTFeeAmount(...terms);
  return fee === undefined ? undefined : toCurrencyFormat(fee);
}

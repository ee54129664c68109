import { getMonthDayShortenedFromDate } from '@/core/dates/formatDate';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { hasCents } from '@/domain/transfers/accounts/transferTerms';
import { runFennixDepositAmountRules } from '@/domain/transfers/rules/transferAmountRules';
import type { AdvancingEligibilityStatus } from './endpoints';
import { isUnavailableForFennix } from './useIsUserUnavailableForFennix';
import './strings';

/** Cents only where there are some. */
export const toShortCurrency = (dollars: number): string =>
  toCurrencyFormat(dollars, hasCents(dollars));

/** Stands behind "on". */
export const describePayday = (payDate = ''): string =>
  getMonthDayShortenedFromDate(payDate) || templateTs1('fennixNextPayday');

type Limits = {
  advancingEligibilityStatus: AdvancingEligibilityStatus;
  /** Dollars. */
  advanceMinimum: number;
  advanceMaximum: number;
};

/** Whether an amount can be had, and what stands below it. */
export function explainAdvanceAmount(amount: number, limits: Limits) {
  const { advanceMaximum: maxAmount, advanceMinimum: minAmount } = limits;
  if (isUnavailableForFennix(limits.advancingEligibilityStatus) || maxAmount <= 0) {
    return { isAllowed: false, refusal: templateTs1('fennixUnavailableText') };
  }
  if (amount > maxAmount) {
    const refusal = templateTs1('fennixMaximumText', { amount: toShortCurrency(maxAmount) });
    return { isAllowed: false, refusal };
  }
  // On the way to a larger amount this is no mistake yet.
  const hint =
    amount < minAmount
      ? templateTs1('fennixMinimumText', { amount: toShortCurrency(minAmount) })
      : undefined;
  const isAllowed = runFennixDepositAmountRules({ amount, maxAmount, minAmount }).allow;
  return { isAllowed, hint };
}

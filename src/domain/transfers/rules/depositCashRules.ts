/*
 * Checks a cash deposit against the maximum for one transaction and what is left of the day's and
 * the week's limits. The check throws a TransferRuleError at the first test that fails, and
 * runDepositCashRules hands it to runRules to get a result instead of a throw.
 */
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { DEPOSIT_CASH_DEFAULT_DAILY_LIMIT } from '../constants/limits';
import { type CashLimits, leftThisDay, leftThisWeek } from './CashLimits';
import { isAbove } from './isAbove';
import { runRules } from './runRules';
import { TransferRuleError } from './TransferRuleError';
import './strings';

export function isDepositCashAmountValid(
  amount: number,
  maximum?: number,
  limits?: CashLimits,
): true {
  // The default limit and a use of 0 fill the gaps, so the day is computed from two numbers even
  // when `limits` is missing.
  const ofDay = leftThisDay({
    daily_limit: limits?.daily_limit ?? DEPOSIT_CASH_DEFAULT_DAILY_LIMIT,
    daily_limit_used: limits?.daily_limit_used ?? 0,
  });
  // The week gets no such defaults; should this be undefined, isAbove is false and the week
  // refuses nothing.
  const ofWeek = leftThisWeek(limits);

  const isAboveDay = isAbove(amount, ofDay);
  const isMaximumLower = ofDay !== undefined && isAbove(ofDay, maximum);

  if (isAbove(amount, maximum) && !(isAboveDay && isMaximumLower)) {
    const transactionMaxLimit = safeToCurrencyFormat({ value: maximum, includeCents: false });
    throw new TransferRuleError(
      templateTs1('cashDepositTransactionLimitReachedError', { transactionMaxLimit }),
      true,
      'DEPOSIT_CASH_TRANSACTION_MAX_LIMIT_REACHED',
    );
  }
  if (isAboveDay) {
    const amountRemaining = safeToCurrencyFormat({ value: ofDay });
    throw new TransferRuleError(
      templateTs1('cashDepositDailyLimitExceedError', { amountRemaining }),
      true,
      'DEPOSIT_CASH_TRANSACTION_DAILY_LIMIT_EXCEEDED',
    );
  }
  if (isAbove(amount, ofWeek)) {
    // Formats what the week still allows, the same value that the amount was compared with.
    const weeklyLimitFormatted = safeToCurrencyFormat({ value: ofWeek });
    throw new TransferRuleError(
      templateTs1('depositCashWeeklyLimitExceedError', { weeklyLimitFormatted }),
      true,
      'DEPOSIT_CASH_WEEKLY_LIMIT_EXCEEDED',
    );
  }
  return true;
}

type CashDeposit = { amount: number; maxAmountAllowed?: number; userDepositCashLimit?: CashLimits };

export const runDepositCashRules = ({
  amount,
  maxAmountAllowed,
  userDepositCashLimit,
}: CashDeposit) =>
  runRules(() => isDepositCashAmountValid(amount, maxAmountAllowed, userDepositCashLimit));

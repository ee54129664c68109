import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type CashLimits, leftThisDay, leftThisWeek } from './CashLimits';
import { isAbove } from './isAbove';
import { runRules } from './runRules';
import { TransferRuleError } from './TransferRuleError';
import './strings';

export type CashWithdrawal = {
  amount: number;
  /** The most the field takes, such as what the account holds. */
  maxInputAmount?: number;
  minAmountAllowed?: number;
  maxAmountAllowed?: number;
  barCodeCashOutLimits?: CashLimits;
};

export function isWithdrawCashAmountValid(withdrawal: CashWithdrawal): true {
  const { amount, maxInputAmount, minAmountAllowed, maxAmountAllowed } = withdrawal;
  const limits = withdrawal.barCodeCashOutLimits;
  const ofDay = leftThisDay(limits);
  const ofWeek = leftThisWeek(limits);

  if (isAbove(amount, maxInputAmount)) {
    throw new TransferRuleError(
      templateTs1('cashWithdrawScreenInsufficientFundsText'),
      amount > 0,
      'WITHDRAW_CASH_INSUFFICIENT_BALANCE',
    );
  }
  if (isAbove(amount, ofDay)) {
    const dailyLimitFormatted = safeToCurrencyFormat({ value: ofDay });
    throw new TransferRuleError(
      templateTs1('cashWithdrawDailyLimitExceedError', { dailyLimitFormatted }),
      true,
      'WITHDRAW_CASH_DAILY_LIMIT_EXCEEDED',
    );
  }
  if (isAbove(amount, maxAmountAllowed)) {
    const maxAmount = safeToCurrencyFormat({ value: maxAmountAllowed, includeCents: false });
    throw new TransferRuleError(
      templateTs1('cashWithdrawScreenOverMaxLimitText', { maxAmount }),
      true,
      'WITHDRAW_CASH_MAX_LIMIT_EXCEEDED',
    );
  }
  // Someone who has typed the first digits isn't told yet.
  if (amount >= 1 && minAmountAllowed !== undefined && isAbove(minAmountAllowed, amount)) {
    const minAmount = safeToCurrencyFormat({ value: minAmountAllowed, includeCents: false });
    throw new TransferRuleError(
      templateTs1('cashWithdrawScreenUnderMinLimitText', { minAmount }),
      true,
      'WITHDRAW_CASH_MIN_LIMIT_EXCEEDED',
    );
  }
  if (isAbove(amount, ofWeek)) {
    const weeklyLimitFormatted = safeToCurrencyFormat({ value: ofWeek });
    throw new TransferRuleError(
      templateTs1('cashWithdrawWeeklyLimitExceedError', { weeklyLimitFormatted }),
      true,
      'WITHDRAW_CASH_WEEKLY_LIMIT_EXCEEDED',
    );
  }
  if (amount === 0) throw new TransferRuleError('', true);
  return true;
}

export const runWithdrawCashRules = (withdrawal: CashWithdrawal) =>
  runRules(() => isWithdrawCashAmountValid(withdrawal));

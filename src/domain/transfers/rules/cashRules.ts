/*
 * Checks cash handed in or taken out at stores against the bounds for one transaction and what is
 * left of the day's and the week's limits; a withdrawal also against what the account can give.
 * Both checks return true or throw a TransferRuleError at the first test that fails, so the order
 * of the tests decides which message the customer reads. Their run functions wrap them in
 * runRules, which turns a throw into a result with a reason. A bound that isn't known refuses
 * nothing, but the daily deposit limit has a default.
 */
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { explainLack } from './explainLack';
import { DEPOSIT_CASH_DEFAULT_DAILY_LIMIT, isAbove } from './limits';
import { runRules, TransferRuleError } from './runRules';
import './strings';

/** Dollars that a customer may hand in or take out at stores. */
type CashLimits = {
  daily_limit?: number;
  daily_limit_used?: number;
  weekly_limit?: number;
  weekly_limit_used?: number;
};

/** Nothing unless both are known. */
const subtract = (limit?: number, used?: number): number | undefined =>
  limit === undefined || used === undefined ? undefined : Math.max(limit - used, 0);

/**
 * With a limit of 1,000 and 1,200 used this gives 0, not -200, so one cent is already too much.
 * With the use unknown it gives undefined, which isAbove lets pass.
 */
const leftThisDay = (limits?: CashLimits) =>
  subtract(limits?.daily_limit, limits?.daily_limit_used);

const leftThisWeek = (limits?: CashLimits) =>
  subtract(limits?.weekly_limit, limits?.weekly_limit_used);

export function isDepositCashAmountValid(
  amount: number,
  maximum?: number,
  limits?: CashLimits,
): true {
  // Both fields get a number here, so a deposit has a daily bound even when no limits are known:
  // 1,000 less 0. A use of 300 under an unknown limit leaves 700.
  const ofDay = leftThisDay({
    daily_limit: limits?.daily_limit ?? DEPOSIT_CASH_DEFAULT_DAILY_LIMIT,
    daily_limit_used: limits?.daily_limit_used ?? 0,
  });
  // No defaults here: unless the limit and its use are both known this is undefined, and the
  // weekly test passes.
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
    // The text names what is left of the week, not the whole limit.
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

type CashWithdrawal = {
  amount: number;
  /** The most the field takes, such as what the account holds, less the fee. */
  maxInputAmount?: number;
  /**
   * Chooses the words of a refusal; no test adds it to the amount.
   */
  fee?: number;
  minAmountAllowed?: number;
  maxAmountAllowed?: number;
  barCodeCashOutLimits?: CashLimits;
};

/**
 * An amount that breaks several bounds is explained by the earliest test: balance, day, maximum,
 * minimum, then week. No default stands in for the daily limit here, unlike for deposits.
 */
export function isWithdrawCashAmountValid(withdrawal: CashWithdrawal): true {
  const { amount, maxInputAmount, minAmountAllowed, maxAmountAllowed } = withdrawal;
  const limits = withdrawal.barCodeCashOutLimits;
  const ofDay = leftThisDay(limits);
  const ofWeek = leftThisWeek(limits);

  if (isAbove(amount, maxInputAmount)) {
    // With 97 as the most and a fee of 3, an amount of 98 gets the text on the fee, since 100
    // would cover it; 101 gets the plain text. Zero comes here when the most is negative, and its
    // reason is then not for display.
    throw new TransferRuleError(
      explainLack(
        { amount, most: maxInputAmount, fee: withdrawal.fee },
        templateTs1('cashWithdrawScreenInsufficientFundsText'),
      ),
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
  // Zero is above no bound that is zero or more, and it skips the minimum, so it needs a refusal
  // of its own, which has no error type.
  if (amount === 0) throw new TransferRuleError('', true);
  return true;
}

export const runWithdrawCashRules = (withdrawal: CashWithdrawal) =>
  runRules(() => isWithdrawCashAmountValid(withdrawal));

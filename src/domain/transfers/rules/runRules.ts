/*
 * Defines how a transfer rule says no and turns that into a value. A check throws a
 * TransferRuleError with a message, a display flag and perhaps a type; runRules catches it and
 * returns a result that callers can branch on by `allow`. Nothing but a throw refuses.
 */
import { getMessageFromError } from '@/core/errors/getMessageFromError';

/** Why a rule refuses a transfer, for those who choose their own words. */
export const TransferRuleErrorType = {
  ODFI_PULL_LIMIT_INVALID: 'ODFI_PULL_LIMIT_INVALID',
  INSUFFICIENT_ACH_ACCOUNT_BALANCE: 'INSUFFICIENT_ACH_ACCOUNT_BALANCE',
  INSUFFICIENT_BALANCE: 'INSUFFICIENT_BALANCE',
  LIMIT_REACHED: 'LIMIT_REACHED',
  GLOBAL_TRANSFER_TOTAL_AMOUNT_INSUFFICIENT_BALANCE:
    'GLOBAL_TRANSFER_TOTAL_AMOUNT_INSUFFICIENT_BALANCE',
  GLOBAL_TRANSFER_SEND_AMOUNT_INVALID: 'GLOBAL_TRANSFER_SEND_AMOUNT_INVALID',
  GLOBAL_TRANSFER_INVALID_ESTIMATED_EXCHANGE_RATE:
    'GLOBAL_TRANSFER_INVALID_ESTIMATED_EXCHANGE_RATE',
  GLOBAL_TRANSFER_RECEIVE_AMOUNT_INVALID: 'GLOBAL_TRANSFER_RECEIVE_AMOUNT_INVALID',
  MINIMUM_AMOUNT_NOT_MET: 'MINIMUM_AMOUNT_NOT_MET',
  WIRELESS_MINIMUM_AMOUNT_NOT_MET: 'WIRELESS_MINIMUM_AMOUNT_NOT_MET',
  DEBIT_OCT_LIMIT_REACHED: 'DEBIT_OCT_LIMIT_REACHED',
  DEBIT_OCT_LIMIT_EXCEEDED: 'DEBIT_OCT_LIMIT_EXCEEDED',
  DEBIT_AFT_LIMIT_EXCEEDED: 'DEBIT_AFT_LIMIT_EXCEEDED',
  DEBIT_AFT_MIN_AMOUNT_NOT_MET: 'DEBIT_AFT_MIN_AMOUNT_NOT_MET',
  ACH_TRANSFER_AMOUNT_LIMIT_EXCEEDED: 'ACH_TRANSFER_AMOUNT_LIMIT_EXCEEDED',
  WITHDRAW_CASH_MAX_LIMIT_EXCEEDED: 'WITHDRAW_CASH_MAX_LIMIT_EXCEEDED',
  WITHDRAW_CASH_INSUFFICIENT_BALANCE: 'WITHDRAW_CASH_INSUFFICIENT_BALANCE',
  WITHDRAW_CASH_DAILY_LIMIT_EXCEEDED: 'WITHDRAW_CASH_DAILY_LIMIT_EXCEEDED',
  WITHDRAW_CASH_MIN_LIMIT_EXCEEDED: 'WITHDRAW_CASH_MIN_LIMIT_EXCEEDED',
  DEPOSIT_CASH_TRANSACTION_MAX_LIMIT_REACHED: 'DEPOSIT_CASH_TRANSACTION_MAX_LIMIT_REACHED',
  DEPOSIT_CASH_TRANSACTION_DAILY_LIMIT_EXCEEDED: 'DEPOSIT_CASH_TRANSACTION_DAILY_LIMIT_EXCEEDED',
  WITHDRAW_CASH_WEEKLY_LIMIT_EXCEEDED: 'WITHDRAW_CASH_WEEKLY_LIMIT_EXCEEDED',
  DEPOSIT_CASH_WEEKLY_LIMIT_EXCEEDED: 'DEPOSIT_CASH_WEEKLY_LIMIT_EXCEEDED',
  INVALID_TRANSFER_ACCOUNT_TYPE: 'INVALID_TRANSFER_ACCOUNT_TYPE',
} as const;

/**
 * Shares its name with the object above, one as a type and one as a value. It is built from the
 * keys, so each key has to equal its string for callers to pass plain literals.
 */
export type TransferRuleErrorType = keyof typeof TransferRuleErrorType;

/** Thrown by a rule that a transfer breaks. */
export class TransferRuleError extends Error {
  /** The message is written for the customer. */
  readonly displayToUser: boolean;
  /**
   * Left out where no caller needs to tell the case apart; the message is then all there is.
   */
  readonly errorType?: TransferRuleErrorType;
  /** Dollars, where a limit was reached. */
  readonly limitAmount?: number;
  /**
   * This and the amount stay on the error: runRules doesn't copy them, so whoever needs them has
   * to catch the error itself.
   */
  readonly limitRemaining?: number;

  /**
   * With a message alone the error isn't for display, so a rule has to ask for its words to be
   * shown.
   */
  constructor(
    message: string,
    displayToUser = false,
    errorType?: TransferRuleErrorType,
    limitAmount?: number,
    limitRemaining?: number,
  ) {
    super(message);
    this.name = 'TransferRuleError';
    this.displayToUser = displayToUser;
    this.errorType = errorType;
    this.limitAmount = limitAmount;
    this.limitRemaining = limitRemaining;
  }
}

/**
 * `reason` and `display` can be read only once `allow` is known to be false.
 */
export type TransferRuleResult =
  | { allow: true }
  | {
      allow: false;
      reason: string;
      /** The reason is written for the customer. */
      display: boolean;
      errorType?: TransferRuleErrorType;
    };

/** Runs the checks up to the first that throws, and tells what it said. */
export function runRules(check: () => void): TransferRuleResult {
  try {
    // The returned value is ignored, so a check that returns false still allows. It has to be
    // synchronous: a promise that rejects later isn't caught here.
    check();
    return { allow: true };
  } catch (error) {
    const reason = getMessageFromError(error);
    // Other errors, such as a TypeError inside a check, refuse the transfer too, but their message
    // is never marked for display.
    return error instanceof TransferRuleError
      ? { allow: false, reason, display: error.displayToUser, errorType: error.errorType }
      : { allow: false, reason, display: false };
  }
}

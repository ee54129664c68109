/*
 * Checks money sent abroad in three steps of its way: whether one more transfer is allowed,
 * whether the account roughly covers an amount before a quote, and whether a quoted transfer fits
 * the balance and the limits. Each check returns true or throws a TransferRuleError at its first
 * failing test. Errors without the display flag carry messages that aren't written for the
 * customer.
 */
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isAbove } from './limits';
import { TransferRuleError } from './runRules';
import './strings';

type VelocityLimit = { remaining?: number; description?: string };

/** Whether one more transfer is allowed; the back end's own words say why not. */
export function isGlobalTransferVelocityLimitValid(limit?: VelocityLimit): true {
  // A missing limit refuses, while a limit without `remaining` passes, as the test below looks for
  // exactly 0.
  if (!limit) throw new TransferRuleError('Limit must be set');
  if (limit.remaining === 0) {
    // `||` and not `??`, so an empty description gets the default text as well.
    const reason = limit.description || templateTs1('globalTransferVelocityLimitDefaultError');
    throw new TransferRuleError(reason, true, 'LIMIT_REACHED');
  }
  return true;
}

type EstimatedAmount = {
  availableBalance: number;
  /** In the currency that a dollar buys so much of. */
  transferAmount: number;
  estimatedExchangeRate: number;
};

/** Whether the account holds about as much as an amount in another currency costs. */
export function isGlobalTransferEstimatedAmountValid(transfer: EstimatedAmount): true {
  const { availableBalance, transferAmount, estimatedExchangeRate } = transfer;
  // Comes before the division, which by 0 would give Infinity, or NaN for an amount of 0, and NaN
  // would pass as not above the balance.
  if (estimatedExchangeRate === 0) {
    throw new TransferRuleError(
      'INVALID_ESTIMATED_EXCHANGE_RATE',
      false,
      'GLOBAL_TRANSFER_INVALID_ESTIMATED_EXCHANGE_RATE',
    );
  }
  // 100 at a rate of 20 costs 5 dollars: a balance of 5 is enough, one of 4.99 isn't.
  if (isAbove(transferAmount / estimatedExchangeRate, availableBalance)) {
    // An amount of 0 fails when the balance is negative; its reason is then not for display.
    throw new TransferRuleError(
      templateTs1('globalTransferInsufficientBalanceErrorText'),
      transferAmount !== 0,
      'GLOBAL_TRANSFER_SEND_AMOUNT_INVALID',
    );
  }
  return true;
}

export type GlobalTransferAmount = {
  availableBalance: number;
  transferSendAmount: number;
  transferReceiveAmount: number;
  /** The amount that the customer types; the other one follows from the rate. */
  quoteBy: 'SEND_AMOUNT' | 'RECEIVE_AMOUNT';
  /** With the fee. */
  totalTransferAmount?: number;
  twentyFourHourTransactionLimit?: { remaining?: number };
  twentyFourHourTransactionLimitFallback?: number;
  thirtyDayTransactionLimit?: { remaining?: number };
  thirtyDayTransactionLimitFallback?: number;
};

export function isGlobalTransferAmountValid(transfer: GlobalTransferAmount): true {
  const { availableBalance, transferSendAmount, quoteBy, totalTransferAmount } = transfer;
  // A remainder of 0 is kept, since `??` falls back on null or undefined alone. With no fallback
  // either, the limit refuses nothing.
  const leftOfMonth =
    transfer.thirtyDayTransactionLimit?.remaining ?? transfer.thirtyDayTransactionLimitFallback;
  const leftOfDay =
    transfer.twentyFourHourTransactionLimit?.remaining ??
    transfer.twentyFourHourTransactionLimitFallback;

  // Looks just at the side the customer types. Amounts are compared in cents, so one that comes to
  // no more than zero cents is refused, without display.
  if (quoteBy === 'SEND_AMOUNT' && !isAbove(transferSendAmount, 0)) {
    throw new TransferRuleError(
      templateTs1('globalTransferSendTransferAmountInvalidErrorText'),
      false,
      'GLOBAL_TRANSFER_SEND_AMOUNT_INVALID',
    );
  }
  if (quoteBy === 'RECEIVE_AMOUNT' && !isAbove(transfer.transferReceiveAmount, 0)) {
    throw new TransferRuleError(
      templateTs1('globalTransferReceiveTransferAmountInvalidErrorText'),
      false,
      'GLOBAL_TRANSFER_RECEIVE_AMOUNT_INVALID',
    );
  }
  if (isAbove(transferSendAmount, availableBalance)) {
    throw new TransferRuleError(
      templateTs1('globalTransferInsufficientBalanceErrorText'),
      true,
      'INSUFFICIENT_BALANCE',
    );
  }
  if (isAbove(transferSendAmount, leftOfMonth)) {
    // The month is tested before the day, and both throw LIMIT_REACHED, so the message is what
    // tells them apart.
    const amountRemaining = safeToCurrencyFormat({ value: leftOfMonth });
    throw new TransferRuleError(
      templateTs1('globalTransferThirtyDaySendLimitErrorText', { amountRemaining }),
      true,
      'LIMIT_REACHED',
    );
  }
  if (isAbove(transferSendAmount, leftOfDay)) {
    const amountRemaining = safeToCurrencyFormat({ value: leftOfDay });
    throw new TransferRuleError(
      templateTs1('globalTransferTwentyFourHourSendLimitErrorText', { amountRemaining }),
      true,
      'LIMIT_REACHED',
    );
  }
  // Refuses a total of 0 as well as a missing one. It stands after the tests of the send amount,
  // so their messages, which the customer can read, win.
  if (!totalTransferAmount) {
    throw new TransferRuleError('The total transfer amount must be defined.');
  }
  // Catches what the fee adds: with a balance of 101, sending 100 passes the first balance test,
  // but a total of 103 fails here, under a type of its own.
  if (isAbove(totalTransferAmount, availableBalance)) {
    throw new TransferRuleError(
      templateTs1('globalTransferInsufficientBalanceErrorText'),
      true,
      'GLOBAL_TRANSFER_TOTAL_AMOUNT_INSUFFICIENT_BALANCE',
    );
  }
  return true;
}

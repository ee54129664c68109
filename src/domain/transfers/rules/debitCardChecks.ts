/*
 * Checks amounts that go to or come from a debit card against what is left of the card limits,
 * with defaults where the customer's own aren't known. A push is also held against the balance, a
 * pull against a minimum. Both return true or throw a TransferRuleError whose type tells callers
 * which bound was broken.
 */
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  type BaseLimit,
  DEBIT_AFT_DEFAULT_REMANING_LIMIT,
  DEBIT_OCT_DEFAULT_REMANING_LIMIT,
  isAbove,
} from './limits';
import { TransferRuleError } from './runRules';
import './strings';

/** For money pushed to a debit card. The fee comes on top of the amount. */
export function isDebitOCTTransferAmountValid({
  availableBalance,
  transferAmount,
  limits,
  fees,
}: {
  availableBalance: number;
  transferAmount: number;
  limits?: BaseLimit;
  fees?: number;
}): true {
  // A negative remainder becomes 0, so it counts as a limit reached and is shown as zero.
  const remaining = Math.max(limits?.remaining ?? DEBIT_OCT_DEFAULT_REMANING_LIMIT, 0);
  // Has to come before the sum below: an undefined fee would make it NaN, which is above nothing.
  if (fees === undefined) throw new TransferRuleError('Fees cant be undefined');
  // With 100 in the account, 99 and a fee of 1.50 make 100.50 and are refused. The limit further
  // down is compared with the amount alone.
  if (isAbove(transferAmount + fees, availableBalance)) {
    const message = `Amount must be less than ${toCurrencyFormat(availableBalance)}`;
    throw new TransferRuleError(message, true, 'INSUFFICIENT_BALANCE');
  }
  if (remaining === 0 || isAbove(transferAmount, remaining)) {
    throw new TransferRuleError(
      templateTs1('transferSendLimitErrorText', { amountRemaining: toCurrencyFormat(remaining) }),
      true,
      remaining === 0 ? 'DEBIT_OCT_LIMIT_REACHED' : 'DEBIT_OCT_LIMIT_EXCEEDED',
      limits?.amount ?? DEBIT_OCT_DEFAULT_REMANING_LIMIT,
      remaining,
    );
  }
  return true;
}

/** For money pulled from a debit card. */
export function isDebitAFTTransferAmountValid({
  transferAmount,
  limits,
  debitAFTMinimumTransactionAmount: minimum = 0,
}: {
  transferAmount: number;
  limits?: BaseLimit;
  debitAFTMinimumTransactionAmount?: number;
}): true {
  const remaining = limits?.remaining ?? DEBIT_AFT_DEFAULT_REMANING_LIMIT;
  // A used-up limit refuses even an amount of 0, which isAbove alone would let pass.
  if (remaining <= 0 || isAbove(transferAmount, remaining)) {
    throw new TransferRuleError(
      templateTs1('transferDebitAFTLimitsExceededErrorText'),
      true,
      'DEBIT_AFT_LIMIT_EXCEEDED',
    );
  }
  if (isAbove(minimum, transferAmount)) {
    const minimumTransactionAmountLimit = toCurrencyFormat(minimum);
    throw new TransferRuleError(
      templateTs1('transferDebitAFTMinimumLimitNotMetErrorText', { minimumTransactionAmountLimit }),
      true,
      'DEBIT_AFT_MIN_AMOUNT_NOT_MET',
    );
  }
  return true;
}

import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isCreditLinePocket, isPocketAccount } from '../accounts/accountKinds';
import type { TransferAccount } from '../accounts/TransferAccount';
import { ACH_TRANSFER_DEFAULT_LIMIT, isAbove } from './limits';
import { TransferRuleError } from './runRules';
import './strings';

// Each check gives true or throws. Amounts are dollars.

export function isTransferAmountValid(amount: number, maximum?: number, minimum?: number): true {
  if (!isAbove(amount, 0)) throw new TransferRuleError('Amount must be greater than 0.');
  if (maximum !== undefined && isAbove(amount, maximum)) {
    throw new TransferRuleError(`Amount must be less than ${toCurrencyFormat(maximum)}.`);
  }
  if (minimum && isAbove(minimum, amount)) {
    throw new TransferRuleError(`Amount must be more than ${toCurrencyFormat(minimum)}.`);
  }
  return true;
}

/** What other banks hold is known only once they have been asked. */
export function isFundingAccountBalanceValid(
  account: TransferAccount | undefined,
  amount: number,
  externalBalance?: number | null,
): true {
  const refuse = (type: 'INSUFFICIENT_BALANCE' | 'INSUFFICIENT_ACH_ACCOUNT_BALANCE') => {
    throw new TransferRuleError(templateTs1('transferRuleExceedsFundsErrorText'), true, type);
  };
  if (account?.isPocketAccount) {
    const { availableBalance } = account;
    if (!availableBalance || isAbove(amount, availableBalance)) refuse('INSUFFICIENT_BALANCE');
  }
  if (account?.isLinkedAccount && isAbove(amount, externalBalance)) {
    refuse('INSUFFICIENT_ACH_ACCOUNT_BALANCE');
  }
  return true;
}

/** Nobody pays back more than they borrowed. */
export function isCreditLinePocketBalanceValid(
  account: TransferAccount | undefined,
  amount: number,
): true {
  if (
    isPocketAccount(account) &&
    isCreditLinePocket(account) &&
    isAbove(amount, account.account.balance)
  ) {
    throw new TransferRuleError('The transfer amount exceeds the credit line pocket balance');
  }
  return true;
}

export function isACHTransferAmountValid({
  transferAmount,
  limitAmount = ACH_TRANSFER_DEFAULT_LIMIT,
}: {
  transferAmount: number;
  limitAmount?: number;
}): true {
  if (isAbove(transferAmount, limitAmount)) {
    const amount = toCurrencyFormat(limitAmount);
    throw new TransferRuleError(
      templateTs1('transferACHLimitErrorText', { amount }),
      true,
      'ACH_TRANSFER_AMOUNT_LIMIT_EXCEEDED',
    );
  }
  return true;
}

export function isWirelessTransferAmountValid({
  transferAmount,
  wirelessAmountNeeded,
}: {
  transferAmount: number;
  wirelessAmountNeeded?: number;
}): true {
  if (wirelessAmountNeeded !== undefined && isAbove(wirelessAmountNeeded, transferAmount)) {
    const additionalAmount = toCurrencyFormat(wirelessAmountNeeded - transferAmount);
    throw new TransferRuleError(
      templateTs1('wirelessAddMoneyErrorText', { additionalAmount }),
      true,
      'WIRELESS_MINIMUM_AMOUNT_NOT_MET',
    );
  }
  return true;
}

export const ODFIUpperLimitErrorText = 'Transfer amount is bigger than ODFI upper limit allows';
export const ODFILowerLimitErrorText = 'Transfer amount is bigger than ODFI lower limit allows';

export type OdfiPullLimits = {
  upper_pull_limit?: number;
  /** Holds until the account was first funded. */
  lower_pull_limit?: number;
  bypass_limits?: boolean;
  account_ever_funded?: boolean;
};

/** An amount that reaches the limit is too much already. */
export function isTransferAmountValidByODFIPullLimit(
  amount: number,
  limits?: OdfiPullLimits,
): true {
  if (!limits || limits.bypass_limits) return true;
  const [limit, message] = limits.account_ever_funded
    ? [limits.upper_pull_limit, ODFIUpperLimitErrorText]
    : [limits.lower_pull_limit, ODFILowerLimitErrorText];
  if (limit !== undefined && !isAbove(limit, amount)) {
    throw new TransferRuleError(message, true, 'ODFI_PULL_LIMIT_INVALID');
  }
  return true;
}

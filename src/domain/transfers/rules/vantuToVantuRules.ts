import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '../accounts/TransferAccount';
import { isTransferAccountDefined } from './accountChecks';
import {
  type BaseLimit,
  isAbove,
  VANTU_TO_VANTU_DEFAULT_REQUEST_LIMIT,
  VANTU_TO_VANTU_DEFAULT_SEND_LIMIT,
} from './limits';
import {
  runRules,
  TransferRuleError,
  type TransferRuleErrorType,
  type TransferRuleResult,
} from './runRules';
import './strings';

/** Counts transfers, not dollars. */
export function isVantuToVantuTransactionVelocityLimitValid(limit?: BaseLimit): true {
  if (!limit) throw new TransferRuleError('Limit must be set');
  if (limit.remaining !== undefined && limit.remaining <= 0) {
    throw new TransferRuleError(
      templateTs1('vantuToVantuDailyLimitErrorText', { count: limit.amount }),
      true,
      'LIMIT_REACHED',
    );
  }
  return true;
}

export function isVantuToVantuTransferAmountValid({
  transferType,
  availableBalance,
  limitAmount,
  transferAmount,
}: {
  transferType: 'send' | 'request';
  availableBalance: number;
  limitAmount?: number;
  transferAmount?: number;
}): true {
  const isSending = transferType === 'send';
  const limit =
    limitAmount ??
    (isSending ? VANTU_TO_VANTU_DEFAULT_SEND_LIMIT : VANTU_TO_VANTU_DEFAULT_REQUEST_LIMIT);

  if (transferAmount === undefined) throw new TransferRuleError('Amount must be defined');
  if (!isAbove(transferAmount, 0)) throw new TransferRuleError('Amount must be greater than 0');
  if (isAbove(transferAmount, limit)) {
    const amountRemaining = safeToCurrencyFormat({ value: limit });
    throw new TransferRuleError(
      isSending
        ? templateTs1('transferSendLimitErrorText', { amountRemaining })
        : templateTs1('transferRequestLimitErrorText'),
      true,
      'LIMIT_REACHED',
    );
  }
  if (isAbove(transferAmount, availableBalance)) {
    throw new TransferRuleError(
      templateTs1('transferInsufficientFundsErrorText'),
      true,
      'INSUFFICIENT_BALANCE',
    );
  }
  return true;
}

type Parties = {
  senderUsername?: string;
  recipientUsername?: string;
  recipientPhoneNumber?: string;
};

export function isSenderAndRecipientValid(parties: Parties): true {
  const { senderUsername, recipientUsername, recipientPhoneNumber } = parties;
  if (!senderUsername || !(recipientUsername || recipientPhoneNumber)) {
    throw new TransferRuleError('The sender or recipient is not defined.');
  }
  if (senderUsername.trim() === recipientUsername?.trim()) {
    throw new TransferRuleError('The sender or recipient usernames cannot be the same.');
  }
  return true;
}

type SendCashTransfer = Parties & {
  transferAccount?: TransferAccount;
  transferAmount?: number;
  /** Of the number of transfers. */
  transactionVelocityLimit?: BaseLimit;
  /** Of dollars. */
  transferAmountLimit?: BaseLimit;
};

export type SendRulesResult =
  | { allow: true }
  | {
      allow: false;
      reason: string;
      display: boolean;
      transferRuleErrorType?: TransferRuleErrorType;
    };

/** Whether a customer may send this much to this person. */
export function runVantuToVantuSendCashTransferRules(transfer: SendCashTransfer): SendRulesResult {
  const result = runRules(() => {
    isVantuToVantuTransactionVelocityLimitValid(transfer.transactionVelocityLimit);
    isTransferAccountDefined('from', transfer.transferAccount);
    isSenderAndRecipientValid(transfer);
    isVantuToVantuTransferAmountValid({
      transferType: 'send',
      availableBalance: transfer.transferAccount?.availableBalance ?? 0,
      limitAmount: transfer.transferAmountLimit?.remaining,
      transferAmount: transfer.transferAmount,
    });
  });
  return toSendRulesResult(result);
}

export function toSendRulesResult(result: TransferRuleResult): SendRulesResult {
  if (result.allow) return result;
  const { errorType, ...refusal } = result;
  return { ...refusal, transferRuleErrorType: errorType };
}

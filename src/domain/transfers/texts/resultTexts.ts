import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferFrequency } from '@/domain/banking/endpoints';
import type { TransferAccount } from '../accounts/TransferAccount';
import {
  getTransferType,
  isAddMoneyTransferType,
  isTransferMoneyTransferType,
  type TransferType,
} from '../accounts/transferTypes';
import { isRecurringTransfer } from '../recurringTransfers';
import type { TransferRuleErrorType, TransferRuleResult } from '../rules/runRules';
import { getAccountDisplayName, getAccountName } from './accountTexts';
import './strings';

export function getAccountSelectorSheetTitle(transferType?: TransferType): string {
  if (isAddMoneyTransferType(transferType)) return templateTs1('transferActionSheetAddMoneyTitle');
  return isTransferMoneyTransferType(transferType)
    ? templateTs1('transferActionSheetMoveMoneyTitle')
    : '';
}

const takesDays = (type?: TransferType) =>
  type === 'external-to-pocket' || type === 'pocket-to-external';

export const getTransferToastHeader = (transferType?: TransferType): string =>
  takesDays(transferType) ? templateTs1('transferStarted') : templateTs1('transferSuccessful');

type Transfer = {
  amount: number;
  fromAccount?: TransferAccount;
  toAccount?: TransferAccount;
  transferFrequency?: TransferFrequency;
};

export function getTransferCompleteSuccessMessage(transfer: Transfer): string {
  const { fromAccount, toAccount, transferFrequency } = transfer;
  const amount = toCurrencyFormat(transfer.amount);
  const toAccountName = getAccountName(toAccount);
  if (isRecurringTransfer(transferFrequency)) {
    return templateTs1('transferSuccessRecurringToastMessage');
  }
  switch (getTransferType({ fromAccount, toAccount })) {
    case 'pocket-to-pocket':
      return templateTs1('transferSuccessOneTimeNonExternalToastMessage', {
        amount,
        toAccountName,
      });
    case 'pocket-to-external':
    case 'external-to-pocket':
      return templateTs1('transferSuccessOneTimeExternalToastMessage', { amount });
    case 'pocket-to-debit-card':
      return templateTs1('transferSuccessPocketToDebitToastMessage', {
        amount,
        toAccountName,
        accountNumberLastFour: toAccount?.accountNumberLastFour,
      });
    case 'debit-card-to-pocket':
      return templateTs1('transferSuccessDebitAFTToastMessage', { amount, toAccountName });
    default:
      return templateTs1('transferSuccessDefaultToastMessage');
  }
}

/** Refusals whose rule words them itself, with the limit in question. */
const SPEAKING_FOR_THEMSELVES: ReadonlySet<TransferRuleErrorType> = new Set([
  'ACH_TRANSFER_AMOUNT_LIMIT_EXCEEDED',
  'DEBIT_OCT_LIMIT_EXCEEDED',
  'DEBIT_OCT_LIMIT_REACHED',
  'WITHDRAW_CASH_MAX_LIMIT_EXCEEDED',
  'WITHDRAW_CASH_INSUFFICIENT_BALANCE',
  'WITHDRAW_CASH_DAILY_LIMIT_EXCEEDED',
  'WITHDRAW_CASH_MIN_LIMIT_EXCEEDED',
  'WITHDRAW_CASH_WEEKLY_LIMIT_EXCEEDED',
  'DEPOSIT_CASH_TRANSACTION_DAILY_LIMIT_EXCEEDED',
  'DEPOSIT_CASH_TRANSACTION_MAX_LIMIT_REACHED',
  'DEPOSIT_CASH_WEEKLY_LIMIT_EXCEEDED',
  'MINIMUM_AMOUNT_NOT_MET',
  'WIRELESS_MINIMUM_AMOUNT_NOT_MET',
]);

/** What stands below an amount that a rule refused. */
export function getTransferRulesTextError(
  errorType?: TransferRuleErrorType,
  ruleMessage?: string,
): string | undefined {
  switch (errorType) {
    case 'ODFI_PULL_LIMIT_INVALID':
      return templateTs1('transferOdfiPullRestrictionText');
    case 'INSUFFICIENT_ACH_ACCOUNT_BALANCE':
      return templateTs1('transferNoFundRestrictionText');
    case 'INSUFFICIENT_BALANCE':
      return templateTs1('transferInsufficientFundsErrorText');
    case 'LIMIT_REACHED':
      return templateTs1('transferRequestLimitErrorText');
    case 'DEBIT_AFT_LIMIT_EXCEEDED':
      return templateTs1('transferDebitAFTLimitsExceededErrorText');
    default:
      return errorType && SPEAKING_FOR_THEMSELVES.has(errorType) ? ruleMessage : undefined;
  }
}

/** Of an account that holds nothing, which no amount would suit. */
export const explainEmptyAccount = (from: TransferAccount | undefined): string | undefined =>
  from?.isPocketAccount && from.availableBalance <= 0
    ? templateTs1('transferAccountEmptyText', { name: getAccountDisplayName(from) })
    : undefined;

/** What stands below an amount that the rules refuse; `from` would pay. */
export function explainRefusal(
  rules: TransferRuleResult,
  from: TransferAccount | undefined,
): string | undefined {
  if (rules.allow) return undefined;
  if (!rules.display) return templateTs1('transferNotPossible');
  const isEmpty = rules.errorType === 'INSUFFICIENT_BALANCE' && explainEmptyAccount(from);
  return isEmpty || (getTransferRulesTextError(rules.errorType, rules.reason) ?? rules.reason);
}

import { currentDate, isSameYearMonthDay } from '@/core/dates/dateArithmetic';
import { LinkedAccountPermission } from '@/domain/banking/endpoints';
import {
  isCreditLinePocket,
  isDebitCard,
  isLinkedAccount,
  isPocketAccount,
  isPosLoanPocket,
} from '../accounts/accountKinds';
import { isPermissionEnabledOnLinkedAccount } from '../accounts/linkedAccountRules';
import type { TransferAccount } from '../accounts/TransferAccount';
import { isRecurringTransfer, type RecurringTransferState } from '../recurringTransfers';
import {
  isAccountValidForDirectDepositTransfer,
  isFeatureEnabledOnPocket,
  isFromAndToAccountsUnique,
  isNotAutoSavePocket,
  isNotCreditLinePocket,
  isRecurringTransferStateValid,
  isTransferAccountDefined,
} from './accountChecks';
import {
  isCreditLinePocketBalanceValid,
  isFundingAccountBalanceValid,
  isTransferAmountValid,
  isTransferAmountValidByODFIPullLimit,
  type OdfiPullLimits,
} from './amountChecks';
import { isDebitAFTTransferAmountValid, isDebitOCTTransferAmountValid } from './debitCardChecks';
import { type BaseLimit, MAX_TRANSFER_AMOUNT } from './limits';
import { runRules } from './runRules';

type Accounts = { from?: TransferAccount; to?: TransferAccount };

export type TransferRulesInput = Accounts & {
  amount: number;
  maxAmount?: number;
  minAmount?: number;
  /** What another bank told of the account there. */
  externalAccountBalance?: number | null;
  recurringTransferOptions: RecurringTransferState;
  odfiPullLimits?: OdfiPullLimits;
  debitOCTLimits?: BaseLimit;
  debitOCTFeeAmount?: number;
  debitAFTLimits?: BaseLimit;
  debitAFTMinimumTransactionAmount?: number;
};

/** Whether this transfer may be sent as it stands. */
export const runTransferRules = (transfer: TransferRulesInput) =>
  runRules(() => {
    const { from, to, amount, recurringTransferOptions } = transfer;
    isTransferAmountValid(amount, transfer.maxAmount ?? MAX_TRANSFER_AMOUNT, transfer.minAmount);
    isTransferAccountDefined('to', to);
    isTransferAccountDefined('from', from);
    if (!from || !to) return;
    isFromAndToAccountsUnique(from, to);
    isRecurringTransferStateValid(recurringTransferOptions);
    checkFunds(transfer);
    checkPair(from, to, transfer);
  });

/** What an account will hold on a later day isn't known. */
function checkFunds(transfer: TransferRulesInput) {
  const { from, to, amount, externalAccountBalance } = transfer;
  const { frequency, startDate } = transfer.recurringTransferOptions;
  if (isRecurringTransfer(frequency)) {
    isAccountValidForDirectDepositTransfer(from, frequency);
    if (!isSameYearMonthDay(startDate, currentDate())) return;
    isFundingAccountBalanceValid(from, amount, externalAccountBalance);
  } else {
    isFundingAccountBalanceValid(from, amount, externalAccountBalance);
    isCreditLinePocketBalanceValid(to, amount);
  }
}

function checkPair(from: TransferAccount, to: TransferAccount, transfer: TransferRulesInput) {
  const { amount } = transfer;
  if (isPocketAccount(from) && isPocketAccount(to)) {
    isFeatureEnabledOnPocket(from, 'transfer_out');
    isNotCreditLinePocket(from);
    isNotAutoSavePocket(to);
  }
  if (isPocketAccount(from) && isLinkedAccount(to)) {
    isFeatureEnabledOnPocket(from, 'ach_out');
    isNotCreditLinePocket(from);
    isPermissionEnabledOnLinkedAccount(to, LinkedAccountPermission.OdfiPush);
  }
  if (isLinkedAccount(from) && isPocketAccount(to)) {
    isTransferAmountValidByODFIPullLimit(amount, transfer.odfiPullLimits);
    isPermissionEnabledOnLinkedAccount(from, LinkedAccountPermission.OdfiPull);
    isNotAutoSavePocket(to);
  }
  if (isPocketAccount(from) && isDebitCard(to)) {
    isDebitOCTTransferAmountValid({
      availableBalance: from.availableBalance,
      transferAmount: amount,
      limits: transfer.debitOCTLimits,
      fees: transfer.debitOCTFeeAmount,
    });
  }
  if (isDebitCard(from) && isPocketAccount(to) && !isPosLoanPocket(to)) {
    isDebitAFTTransferAmountValid({
      transferAmount: amount,
      limits: transfer.debitAFTLimits,
      debitAFTMinimumTransactionAmount: transfer.debitAFTMinimumTransactionAmount,
    });
  }
}

/** Neither cards nor the credit line take part in transfers that repeat. */
export const runRecurringTransferRules = ({ from, to }: Accounts): { allow: boolean } => ({
  allow: !from || !to || !(isCreditLinePocket(to) || isDebitCard(to) || isDebitCard(from)),
});

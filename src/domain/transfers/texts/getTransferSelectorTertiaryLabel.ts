import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  isDebitCardToPocketTransfer,
  isInstantTransfer,
  isPocketToDebitCardTransfer,
  type TransferType,
} from '../accounts/transferTypes';
import type { TransferRuleError } from '../rules/runRules';
import './strings';

type Row = {
  transferType?: TransferType;
  debitAFTLimits?: { amount?: number; remaining?: number };
  debitOCTFeeValue?: string;
  pendingMicroDepositVerification?: boolean;
  pendingManualReview?: boolean;
  restricted?: boolean;
  isRecurrent?: boolean;
  /** What the rules found in the amount. */
  error?: Pick<TransferRuleError, 'message' | 'errorType' | 'limitAmount' | 'limitRemaining'>;
  invalidDebitCardReason?: string;
  isDebitUnavailable?: boolean;
  isAchUnavailable?: boolean;
};

/** The last line of a row that offers a way to move money: why it is closed, or what it costs. */
export function getTransferSelectorTertiaryLabel(row: Row): string | undefined {
  if (row.isRecurrent) return undefined;
  if (row.invalidDebitCardReason) return row.invalidDebitCardReason;
  if (row.restricted) return templateTs1('transferLinkedAccountRestricted');
  if (row.pendingMicroDepositVerification) {
    return templateTs1('transferLinkedAccountPendingVerification');
  }
  if (row.pendingManualReview) return templateTs1('transferLinkedAccountPendingReview');
  if (isOutOfService(row)) {
    return templateTs1('transferSpeedSelectorActionSheetTemporarilyUnavailableText');
  }
  if (isPocketToDebitCardTransfer(row.transferType)) return describePush(row);
  if (isDebitCardToPocketTransfer(row.transferType)) return describePull(row);
  return row.transferType === 'pocket-to-external' && row.error
    ? templateTs1('transferRuleInsufficientBalanceErrorText')
    : undefined;
}

const isOutOfService = ({ transferType, isDebitUnavailable, isAchUnavailable }: Row): boolean =>
  isInstantTransfer(transferType)
    ? isDebitUnavailable === true
    : transferType !== undefined &&
      transferType !== 'pocket-to-pocket' &&
      isAchUnavailable === true;

const limitVariables = (remaining = 0, amount = 0) => ({
  amountRemaining: toCurrencyFormat(remaining),
  limitAmount: toCurrencyFormat(amount),
});

function describePush({ error, debitOCTFeeValue: feeValue }: Row): string | undefined {
  const type = error?.errorType;
  if (type === 'DEBIT_OCT_LIMIT_REACHED' || type === 'DEBIT_OCT_LIMIT_EXCEEDED') {
    return templateTs1(
      'transferSpeedSelectorRowOCTMonthlyLimitLabel',
      limitVariables(error?.limitRemaining, error?.limitAmount),
    );
  }
  if (!feeValue) return undefined;
  return type === 'INSUFFICIENT_BALANCE'
    ? templateTs1('transferSpeedSelectorRowOCTInsufficientBalanceErrorLabel', { feeValue })
    : templateTs1('transferSpeedSelectorRowOCTFeeLabel', { feeValue });
}

function describePull({ error, debitAFTLimits }: Row): string | undefined {
  if (!error || !debitAFTLimits) return undefined;
  return error.errorType === 'DEBIT_AFT_MIN_AMOUNT_NOT_MET'
    ? error.message
    : templateTs1(
        'transferSpeedSelectorActionSheetDebitAFTTextShort',
        limitVariables(debitAFTLimits.remaining, debitAFTLimits.amount),
      );
}

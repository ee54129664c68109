import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import { LIFETIME_REWARD_TRN_CODES, TRN_CODE } from '@/domain/transactions/trnCodes';
import {
  between,
  type DetailsBuilder,
  plainKind,
  type TransactionDetailValues,
} from './detailsBuilder';
import '@/domain/transactions/strings';

/** Where the other party is the bank itself, or can't be told. */
const pocketAlone = (transaction: BankingTransactionDetails) => between(transaction, undefined);

export const getPocketTransferTransactionDetails = plainKind(
  'transactionDetailsPocketTransferText',
);
export const getSavingsBackupTransactionDetails = plainKind('transferInternalTitle');
export const getPayAutosaveTransferTransactionDetails = plainKind('transactionDetailsAutosaveText');
export const getCryptoTransactionDetails = plainKind('transactionDetailsCryptoText');

export const getFeeTransactionDetails = plainKind('transactionDetailsFeeText', pocketAlone);
export const getDebitOctFeeTransactionDetails = getFeeTransactionDetails;
export const getPromotionTransactionDetails = plainKind(
  'transactionDetailsRewardText',
  pocketAlone,
);
export const getGrovaneRewardsTransactionDetails = plainKind(
  'transactionDetailsGrovaneCashText',
  pocketAlone,
);

export const getVantuToVantuSendTransactionDetails: DetailsBuilder = (transaction) => ({
  [transaction.is_debit ? 'to' : 'from']:
    transaction.vantu_to_vantu_details?.counter_party_full_name,
  type: templateTs1('vantuToVantu'),
  userTransactionDate: transaction.user_transaction_date ?? transaction.date,
  for: transaction.vantu_to_vantu_details?.note,
});

/** Whatever its source, the ledger's code says what it was. */
const KIND_BY_CODE: Partial<Record<string, string>> = {
  [TRN_CODE.POCKET_TRANSFER]: 'transactionDetailsPocketTransferText',
  [TRN_CODE.OVERDRAFT]: 'transactionDetailsOverdraftText',
  [TRN_CODE.INTEREST]: 'transactionDetailsInterestText',
  [TRN_CODE.CREDIT_BUILDER_PAYMENT]: 'transactionDetailsCreditBuilderText',
  [TRN_CODE.LOAN_PAYMENT]: 'transactionDetailsLoanPaymentText',
  [TRN_CODE.PHONE_PLAN]: 'transactionDetailsPhonePlanText',
  [TRN_CODE.INVEST_BUY]: 'transactionDetailsInvestText',
  [TRN_CODE.INVEST_SELL]: 'transactionDetailsInvestText',
  [LIFETIME_REWARD_TRN_CODES.REWARDS_REDEMPTION]: 'transactionDetailsRewardText',
};

export function getFallbackTransactionDetails(
  transaction: BankingTransactionDetails,
): TransactionDetailValues {
  const kind = KIND_BY_CODE[transaction.trn_code ?? ''];
  return {
    ...pocketAlone(transaction),
    postedDate: transaction.date,
    userTransactionDate: transaction.user_transaction_date,
    type: kind && templateTs1(kind),
  };
}

// What a partner pays those who work for it.
export const getPartnerNonTipTransactionDetails = plainKind('transactionDetailsEarningsText');
export const getPartnerTipTransactionDetails = plainKind('transactionDetailsTipText');
export const getPartnerIncentiveTransactionDetails = plainKind('transactionDetailsIncentiveText');
export const getPartnerEarningsAdjustmentTransactionDetails = plainKind(
  'transactionDetailsEarningsAdjustmentText',
);
export const getPartnerTipReimbursementTransactionDetails = plainKind(
  'transactionDetailsTipReimbursementText',
);
export const getPartnerAdjustmentTransactionDetails = plainKind('transactionDetailsAdjustmentText');
export const getPartnerHealthcareSubsidyTransactionDetails = plainKind(
  'transactionDetailsHealthcareSubsidyText',
);

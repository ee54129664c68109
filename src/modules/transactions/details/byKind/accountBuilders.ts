import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import { between, type DetailsBuilder, plainKind } from './detailsBuilder';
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

export const getFallbackTransactionDetails: DetailsBuilder = (transaction) => ({
  ...pocketAlone(transaction),
  postedDate: transaction.date,
  userTransactionDate: transaction.user_transaction_date,
});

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

import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingTransactionDetails } from '@/modules/banking/endpoints/transactionDetails';
import '../../strings';
import { between, plainKind, withMerchant } from './parties';
import type { DetailsBuilder } from './TransactionDetailValues';

/** Fees and rewards have no other party than the bank itself. */
const pocketAlone = (transaction: BankingTransactionDetails) => between(transaction, undefined);

export const getPocketTransferTransactionDetails = plainKind('transferInternalTitle');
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
  ...withMerchant(transaction),
  postedDate: transaction.date,
  userTransactionDate: transaction.user_transaction_date,
});

import { templateTs1 } from '@/core/strings/templateTs1';
import type { PaymentCard } from '@/domain/transactions/transactionDetails';
import { type DetailsBuilder, plainKind, withMerchant } from './detailsBuilder';

const namesOf = ({ issuer, network_name, last4 }: PaymentCard) => ({
  issuer: issuer ?? network_name,
  last4,
});

export const getDebitCardSwipeTransactionDetails: DetailsBuilder = (transaction) => ({
  ...withMerchant(transaction),
  postedDate: transaction.date,
  userTransactionDate: transaction.user_transaction_date,
  transactionOwnerFirstName: transaction.transaction_owner?.first_name,
  type:
    transaction.source_type === 'VIRTUAL_CARD'
      ? templateTs1('transactionDetailsVirtualCardText')
      : templateTs1('transactionDetailsDebitCardText'),
});

/** Money pushed to a card of another bank. */
export const getDebitOctTransactionDetails: DetailsBuilder = (transaction) => {
  const card = transaction.wallet_device_details;
  return {
    userTransactionDate: transaction.date,
    type: templateTs1('debitOctInstantTransferType'),
    from: transaction.pocket_name,
    to: card && templateTs1('debitOctDestWalletDetails', namesOf(card)),
  };
};

/** Money pulled from a card of another bank. */
export const getDebitAftTransactionDetails: DetailsBuilder = (transaction) => {
  const card = transaction.debit_aft_source_details;
  return {
    userTransactionDate: transaction.date,
    to: transaction.pocket_name,
    type: templateTs1('debitAFTInstantTransferType'),
    from: card && templateTs1('debitAFTDestWalletDetails', namesOf(card)),
  };
};

export const getDebitCardFundingTransactionDetails = getDebitAftTransactionDetails;

export const getTamloTransactionDetails = plainKind('transactionDetailsWalletText', withMerchant);
export const getCashOutTransactionDetails = plainKind(
  'transactionDetailsCashOutText',
  withMerchant,
);
export const getCashInTransactionDetails = plainKind('transactionDetailsCashInText', withMerchant);

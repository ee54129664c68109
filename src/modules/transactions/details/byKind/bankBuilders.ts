import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import { cleanseDescription } from '@/domain/transactions/transactionTexts';
import {
  between,
  byDirection,
  type DetailsBuilder,
  plainKind,
  withMerchant,
} from './detailsBuilder';

const tracedTransfer = (transaction: BankingTransactionDetails) => ({
  ...byDirection(transaction),
  postedDate: transaction.date,
  fundsAvailable: transaction.hold?.end_date,
  traceId: transaction.trace_id,
});

export const getDirectDepositTransactionDetails: DetailsBuilder = (transaction) => ({
  postedDate: transaction.date,
  userTransactionDate: transaction.user_transaction_date,
  transactionOwnerFirstName: transaction.transaction_owner?.first_name,
  from: transaction.client_display?.description,
  to: transaction.pocket_name,
  type: templateTs1('transactionDetailsDirectDepositText'),
  traceId: transaction.trace_id,
});

export const getACHTransactionDetails: DetailsBuilder = (transaction) => ({
  ...tracedTransfer(transaction),
  type:
    transaction.reverse_transaction_id == null
      ? templateTs1('transactionDetailsACHText')
      : undefined,
});

/** A transfer that another bank started. */
export const getRDFITransactionDetails: DetailsBuilder = (transaction) => ({
  ...tracedTransfer(transaction),
  ...between(transaction, cleanseDescription(transaction.description)),
  type:
    transaction.source_type === 'RDFI_PAYCHECK'
      ? templateTs1('transactionDetailsACHPaycheckText')
      : templateTs1('transactionDetailsACHText'),
});

export const getOCTCardTransactionDetails: DetailsBuilder = (transaction) => ({
  ...tracedTransfer(transaction),
  type: templateTs1('debitOctInstantTransferType'),
});

export const getOCTDirectDepositTransactionDetails: DetailsBuilder = (transaction) => ({
  ...tracedTransfer(transaction),
  type: templateTs1('debitOctDirectDepositTransferType'),
});

export const getCheckTransactionDetails = plainKind('transactionDetailsCheckText', withMerchant);

/** A check that is returned takes the money back out. */
export const getRdcTransactionDetails: DetailsBuilder = (transaction) => ({
  ...between(transaction, undefined),
  postedDate: transaction.date,
  fundsAvailable: transaction.hold?.end_date,
  type: templateTs1('transactionDetailsCheckDepositText'),
});

import type { BankingTransactionDetails } from '@/domain/banking/endpoints/transactionDetails';

/** What the details list of a transaction; dates are still ISO texts. */
export type TransactionDetailValues = {
  postedDate?: string;
  userTransactionDate?: string;
  transactionOwnerFirstName?: string;
  from?: string;
  to?: string;
  type?: string;
  traceId?: string;
  /** The day until which the money is held. */
  fundsAvailable?: string;
  /** The sender's note. */
  for?: string;
};

/** Knows what there is to say of one kind of transaction. */
export type DetailsBuilder = (transaction: BankingTransactionDetails) => TransactionDetailValues;

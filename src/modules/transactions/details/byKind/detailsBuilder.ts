import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import { cleanseDescription } from '@/domain/transactions/transactionTexts';
import './strings';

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

/** Money leaves the pocket for the other party, or comes into it from there. */
export const between = (
  { is_debit, pocket_name }: BankingTransactionDetails,
  other: string | undefined,
) => (is_debit ? { from: pocket_name, to: other } : { from: other, to: pocket_name });

export const byDirection = (transaction: BankingTransactionDetails) =>
  between(transaction, cleanseDescription(transaction.client_display?.description));

/** For a shop the line under the title says where it is, not who. */
export const withMerchant = (transaction: BankingTransactionDetails) =>
  between(transaction, transaction.client_display?.title || transaction.description);

/** Most kinds tell only both parties, the day and what they are called. */
export const plainKind =
  (typeKey: string, partiesOf = byDirection): DetailsBuilder =>
  (transaction) => ({
    ...partiesOf(transaction),
    postedDate: transaction.date,
    type: templateTs1(typeKey),
  });

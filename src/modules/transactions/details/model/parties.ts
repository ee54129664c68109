import { cleanseDescription } from '@/core/format/text';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingTransactionDetails } from '@/domain/banking/endpoints/transactionDetails';
import type { DetailsBuilder } from './TransactionDetailValues';
import './strings';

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

import { readDate } from '@/core/dates/readDate';
import type { TransactionListTransaction } from '@/domain/transactions/TransactionListTransaction';

type Row = Pick<TransactionListTransaction, 'date' | 'user_transaction_date'>;

const shownTime = ({ date, user_transaction_date }: Row): number =>
  readDate(user_transaction_date ?? date).getTime();

/** The latest first, by the date that lists show. */
export const transactionsSortFunction = (one: Row, other: Row): number =>
  shownTime(other) - shownTime(one);

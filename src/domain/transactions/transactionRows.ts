import { readDate } from '@/core/dates/readDate';
import type { TransactionListTransaction } from './endpoints';

type Row = TransactionListTransaction;

/** What tells a row from all others, also from another of the same moment. */
export const getTransactionKey = (row: Row): string =>
  row.trn_id ||
  row.receipt_number ||
  [row.date, row.sequence_number, row.is_debit ? '-' : '+', row.amount, row.description].join(' ');

/** Adds rows to those of earlier pages; a row that comes again takes its old place. */
export function mapUniqueTransactions(rows: Row[], known: Map<string, Row>) {
  for (const row of rows) known.set(getTransactionKey(row), row);
}

const isSameRow = (one: Row, other: Row) =>
  getTransactionKey(one) === getTransactionKey(other) &&
  one.sequence_number === other.sequence_number;

/** Adds what another list has beyond this one: banks may name a row in both, or in either. */
export const joinRows = (rows: Row[], others: Row[]): Row[] => [
  ...rows,
  ...others.filter((other) => !rows.some((row) => isSameRow(row, other))),
];

type DatedRow = Pick<Row, 'date' | 'user_transaction_date'>;

/** The latest first, by the date that lists show. */
export const transactionsSortFunction = (one: DatedRow, other: DatedRow): number =>
  shownTime(other) - shownTime(one);

const shownTime = ({ date, user_transaction_date }: DatedRow): number =>
  readDate(user_transaction_date ?? date).getTime();

/** A posted transaction as other services write it. */
type LongTransaction = Pick<
  TransactionListTransaction,
  'sequence_number' | 'category' | 'description' | 'is_debit' | 'client_display'
> & {
  transaction_id: string;
  transaction_amount: number;
  transaction_date: string;
  transaction_code: string;
};

export const toTransactionListTransaction = (row: LongTransaction): TransactionListTransaction => ({
  trn_id: row.transaction_id,
  sequence_number: row.sequence_number,
  amount: row.transaction_amount,
  category: row.category,
  date: row.transaction_date,
  description: row.description,
  is_debit: row.is_debit,
  trn_code: row.transaction_code,
  client_display: row.client_display,
  type: 'PostedTransaction',
});

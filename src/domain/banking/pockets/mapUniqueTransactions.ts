import type { TransactionListTransaction } from '@/domain/transactions/TransactionListTransaction';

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

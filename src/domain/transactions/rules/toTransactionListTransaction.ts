import type { TransactionListTransaction } from '../TransactionListTransaction';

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

import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';

/** For tests: $300 that left checking, but for the fields given. */
export const transactionWith = (
  fields: Partial<BankingTransactionDetails>,
): BankingTransactionDetails => ({
  trn_id: 'trn',
  sequence_number: 1,
  type: 'PostedTransaction',
  amount: 300,
  is_debit: true,
  category: 'Transfer',
  date: '2026-03-02T10:30:00',
  description: 'Ledger text',
  trn_code: '999',
  pocket_name: 'Debit',
  ...fields,
});

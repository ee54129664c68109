import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import type { Entry } from './ledger.ts';

/** An entry as lists have it. A check under review has no number among them yet, only its receipt's. */
export const toRow = ({
  pocketId: _,
  originatingId: __,
  refundedCents: ___,
  ...row
}: Entry): BankingTransactionDetails => ({
  ...row,
  trn_id: row.type === 'PendingRDC' ? '' : row.trn_id,
});

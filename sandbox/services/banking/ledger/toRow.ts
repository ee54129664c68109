import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import type { Entry } from './ledger.ts';

/** An entry as lists have it. */
export const toRow = ({
  pocketId,
  originatingId: _,
  refundedCents: __,
  ...row
}: Entry): BankingTransactionDetails => ({
  ...row,
  pocket_id: pocketId,
});

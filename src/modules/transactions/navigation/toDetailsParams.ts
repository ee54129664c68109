import type { TransactionDetailsParams } from '../routes';
import type { TransactionListTransaction } from '../types/TransactionListTransaction';

export const toDetailsParams = (row: TransactionListTransaction): TransactionDetailsParams => ({
  trnId: row.trn_id,
  sequenceNumber: row.sequence_number,
  type: row.type,
});

/*
 * Picks from a list row the three fields by which the details route finds a transaction, renamed
 * to that route's parameters.
 */
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import type { TransactionDetailsParams } from '@/modules/transactions/routes';

export const toDetailsParams = (row: TransactionListTransaction): TransactionDetailsParams => ({
  trnId: row.trn_id,
  sequenceNumber: row.sequence_number,
  type: row.type,
});

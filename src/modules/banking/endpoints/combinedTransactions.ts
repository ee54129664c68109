import type { TransactionListTransaction } from '@/modules/transactions/types/TransactionListTransaction';

/** One page of a pocket's posted and pending transactions. */
export type CombinedTransactionsReply = {
  transactions: TransactionListTransaction[];
  /** Number of the page that follows; absent on the last one. */
  next?: number;
  page: number;
  limit: number;
  total_count: number;
};

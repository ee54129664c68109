import type { TransactionListTransaction } from '@/domain/transactions/TransactionListTransaction';

/** What a search looks for; dates are ISO moments, amounts dollars. */
export type PocketSearchParams = {
  transaction_name?: string;
  merchant_name?: string;
  category?: string[];
  from_date?: string;
  end_date?: string;
  min_trn_amount?: number;
  max_trn_amount?: number;
};

export type CombinedTransactionsArgs = PocketSearchParams & {
  pocketId: string;
  userId: string;
  limit?: number;
  /** The `next` of the page before. */
  page?: number;
  include_pending_rdcs?: boolean;
  /** Whether the account's pockets have a path of their own for a forced refresh. */
  use_new_refresh_endpoint?: boolean;
};

/** One page of a pocket's posted and pending transactions. */
export type CombinedTransactionsReply = {
  transactions: TransactionListTransaction[];
  /** Number of the page that follows; absent on the last one. */
  next?: number;
  page: number;
  limit: number;
  total_count: number;
};

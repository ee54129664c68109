import { BANKING_TRANSACTION_FETCH_LIMIT } from '@/core/api/constants/generalConstants';
import type { CombinedTransactionsArgs } from './combinedTransactions';

/** The latest activity of a pocket, asked for alike by all, so that they share one reply. */
export const latestTransactionsRequest = (
  { pocketId, userId }: { pocketId: string; userId: string },
  usesRefreshEndpoint: boolean,
): CombinedTransactionsArgs => ({
  pocketId,
  userId,
  limit: BANKING_TRANSACTION_FETCH_LIMIT,
  include_pending_rdcs: true,
  use_new_refresh_endpoint: usesRefreshEndpoint,
});

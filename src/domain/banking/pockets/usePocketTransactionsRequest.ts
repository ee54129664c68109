import { BANKING_TRANSACTION_FETCH_LIMIT } from '@/core/api/constants/generalConstants';
import { useAppSelector } from '@/core/store/hooks';
import { selectUsesTransactionRefreshEndpoint } from '@/domain/bankingUser/bankingFeatureSelectors';
import type { CombinedTransactionsArgs } from '@/domain/transactions/endpoints';

type Pocket = { userId: string; pocketId?: string };

/** The latest activity of a pocket, asked for alike by all, so that they share one reply. */
export function usePocketTransactionsRequest(pocket: Pocket): CombinedTransactionsArgs | undefined {
  const { userId, pocketId } = pocket;
  const usesRefreshEndpoint = useAppSelector(selectUsesTransactionRefreshEndpoint);
  return pocketId
    ? latestTransactionsRequest({ pocketId, userId }, usesRefreshEndpoint)
    : undefined;
}

/** The same outside of components, on the path that is given. */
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

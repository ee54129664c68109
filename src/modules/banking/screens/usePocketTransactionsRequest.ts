import { BANKING_TRANSACTION_FETCH_LIMIT } from '@/core/api/constants/generalConstants';
import { selectUsesTransactionRefreshEndpoint } from '@/core/bankingUser/bankingFeatureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { CombinedTransactionsArgs } from '../endpoints/combinedTransactions';

type Pocket = { userId: string; pocketId?: string };

/** The latest activity of a pocket, asked for alike by those who show it and those who refresh it. */
export function usePocketTransactionsRequest(pocket: Pocket): CombinedTransactionsArgs | undefined {
  const { userId, pocketId } = pocket;
  const usesRefreshEndpoint = useAppSelector(selectUsesTransactionRefreshEndpoint);
  if (!pocketId) return undefined;
  return {
    pocketId,
    userId,
    limit: BANKING_TRANSACTION_FETCH_LIMIT,
    include_pending_rdcs: true,
    use_new_refresh_endpoint: usesRefreshEndpoint,
  };
}

import { selectUsesTransactionRefreshEndpoint } from '@/core/bankingUser/bankingFeatureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { CombinedTransactionsArgs } from '../endpoints/combinedTransactions';
import { latestTransactionsRequest } from '../endpoints/latestTransactionsRequest';

type Pocket = { userId: string; pocketId?: string };

/** The latest activity of a pocket, asked for alike by those who show it and those who refresh it. */
export function usePocketTransactionsRequest(pocket: Pocket): CombinedTransactionsArgs | undefined {
  const { userId, pocketId } = pocket;
  const usesRefreshEndpoint = useAppSelector(selectUsesTransactionRefreshEndpoint);
  return pocketId
    ? latestTransactionsRequest({ pocketId, userId }, usesRefreshEndpoint)
    : undefined;
}

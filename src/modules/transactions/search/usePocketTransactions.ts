import { readMember } from '@/core/api/apiErrorPredicates';
import { useRefetchOrDelay } from '@/core/hooks/useRefetchOrDelay';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setForcedUpdateTransactionFlag } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetPocketActivityInfiniteQuery } from '@/domain/banking/bankingPocketsApi';
import { selectUsesTransactionRefreshEndpoint } from '@/domain/bankingUser/bankingFeatureSelectors';
import type {
  CombinedTransactionsReply,
  PocketSearchParams,
  TransactionListTransaction,
} from '@/domain/transactions/endpoints';
import {
  mapUniqueTransactions,
  transactionsSortFunction,
} from '@/domain/transactions/transactionRows';

/** Who looks through a whole history waits for few pages, each of which is small all the same. */
const PAGE_LENGTH = 100;

/** The rows of a search, page by page. */
export function usePocketTransactions(pocketId: string, searchParams: PocketSearchParams) {
  const dispatch = useAppDispatch();
  const query = useGetPocketActivityInfiniteQuery(
    {
      ...searchParams,
      pocketId,
      userId: useAppSelector(selectUserId),
      limit: PAGE_LENGTH,
      include_pending_rdcs: true,
      use_new_refresh_endpoint: useAppSelector(selectUsesTransactionRefreshEndpoint),
    },
    // Loaded again, a list begins with its first page: to read all would take the longer, the further one had looked.
    { refetchOnMountOrArgChange: true, refetchCachedPages: false },
  );
  const refresh = useRefetchOrDelay(async () => {
    dispatch(setForcedUpdateTransactionFlag({ [pocketId]: true }));
    await query.refetch();
  });
  const pages = query.currentData?.pages;
  const combinedTransactions = new Map<string, TransactionListTransaction>();
  for (const page of pages ?? []) mapUniqueTransactions(page.transactions, combinedTransactions);
  const hasDisclaimer = shouldShowDisclaimer(pages?.at(-1), searchParams);
  return {
    combinedTransactions: [...combinedTransactions.values()].sort(transactionsSortFunction),
    isLoading: !pages && !query.isError,
    isFetchingNextPage: query.isFetchingNextPage,
    hasFailed: query.isError,
    isQuerySizeTooLarge: readMember(query.error, 'data', 'type') === 'QUERY_SIZE_TOO_LARGE',
    shouldShowDisclaimer: hasDisclaimer,
    fetchNextPage:
      query.hasNextPage && !query.isFetching && !hasDisclaimer ? query.fetchNextPage : undefined,
    retry: query.isFetchNextPageError ? query.fetchNextPage : query.refetch,
    refresh,
  };
}

/** What lies before the dates searched may be in the statements only. */
export const shouldShowDisclaimer = (
  page: CombinedTransactionsReply | undefined,
  { from_date }: PocketSearchParams,
): boolean => Boolean(from_date && page) && (page?.transactions.length === 0 || !page?.next);

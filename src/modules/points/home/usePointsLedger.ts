import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetPointsLedgerEntriesInfiniteQuery } from '@/domain/points/pointsLedgerApi';

/** Every movement of the customer's points, page by page. */
export function usePointsLedger() {
  const userId = useAppSelector(selectUserId);
  const query = useGetPointsLedgerEntriesInfiniteQuery({ userId });
  return {
    entries: query.data?.pages.flatMap(({ entries }) => entries) ?? [],
    // Also when it is asked for again after a failure.
    isLoading: !query.data && !query.isError,
    isFetchingNextPage: query.isFetchingNextPage,
    hasFailed: query.isError,
    fetchNextPage: query.hasNextPage && !query.isFetching ? query.fetchNextPage : undefined,
    refetch: query.refetch,
    retry: query.isFetchNextPageError ? query.fetchNextPage : query.refetch,
  };
}

export type PointsLedger = ReturnType<typeof usePointsLedger>;

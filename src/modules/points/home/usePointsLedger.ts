import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetPointsLedgerEntriesInfiniteQuery } from '@/domain/points/pointsLedgerApi';

/** Every movement of the customer's points, page by page. What has changed the balance heads the list. */
export function usePointsLedger(balance: number | undefined) {
  const userId = useAppSelector(selectUserId);
  const query = useGetPointsLedgerEntriesInfiniteQuery(
    { userId },
    { refetchOnMountOrArgChange: true },
  );
  const listed = useRef(balance);
  const follow = useEffectEvent((latest: number | undefined) => {
    if (listed.current !== undefined && listed.current !== latest) void query.refetch();
    listed.current = latest;
  });
  useEffect(() => follow(balance), [balance]);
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

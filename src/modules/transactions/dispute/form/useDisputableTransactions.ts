import { skipToken } from '@reduxjs/toolkit/query/react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetDisputableTransactionsInfiniteQuery } from '@/domain/transactions/disputes/disputableTransactionsApi';
import { useTransactionDisputeForm } from './useTransactionDisputeForm';

/** What can be disputed in the pocket that was chosen, page by page. */
export function useDisputableTransactions({ skip }: { skip: boolean }) {
  const userId = useAppSelector(selectUserId);
  const pocketId = useTransactionDisputeForm().formState.selectedPocketId;
  const query = useGetDisputableTransactionsInfiniteQuery(
    skip || !pocketId ? skipToken : { userId, pocketId },
  );
  const pages = query.currentData?.pages;
  // A new charge moves the last row of one page on to the next.
  const rows = new Map(pages?.flatMap((page) => page.transactions).map((row) => [row.trn_id, row]));
  const retry = query.isFetchNextPageError ? query.fetchNextPage : query.refetch;
  return {
    transactions: [...rows.values()],
    isLoading: query.isFetching && !pages,
    isFetching: query.isFetching,
    onListEndReached: query.hasNextPage ? query.fetchNextPage : undefined,
    retry: query.isError ? () => retry() : undefined,
  };
}

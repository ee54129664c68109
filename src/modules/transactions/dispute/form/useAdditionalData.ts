import { skipToken } from '@reduxjs/toolkit/query/react';
import { useEffect } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { selectBankingPockets } from '@/domain/banking/pockets/pocketSelectors';
import { useGetDisputableTransactionsInfiniteQuery } from '@/domain/disputes/disputesApi';
import type { DisputableTransaction, DisputeIntakeQuestion } from '@/domain/disputes/endpoints';
import { useTransactionDisputeForm } from './TransactionDisputeFormProvider';

export type AdditionalData = {
  pockets?: BankingPocket[];
  transactions?: DisputableTransaction[];
  /** Absent once there is no further page. */
  onListEndReached?: () => unknown;
  isLoadingTransactions?: boolean;
  isFetchingTransactions?: boolean;
  /** The pockets couldn't be fetched. */
  hasFailed?: boolean;
  /** Present when the transactions couldn't be fetched. */
  retry?: () => unknown;
};

/** What a question offers to pick from, where that is the customer's own. */
export function useAdditionalData({ question }: { question?: DisputeIntakeQuestion }): {
  additionalData?: AdditionalData;
  isLoading: boolean;
} {
  const userId = useAppSelector(selectUserId);
  const asksForPocket = question?.field_type === 'pocket-select';
  const asksForTransactions = question?.field_type === 'transaction-select';
  const pockets = useGetBankingPocketsQuery({ userId }, { skip: !asksForPocket });
  // By the names that customers know them by: several are just called savings.
  const namedPockets = useAppSelector(selectBankingPockets(userId));
  const { isLoading, isFetching, ...list } = useDisputableTransactions({
    skip: !asksForTransactions,
  });

  if (asksForPocket) {
    const { currentData, isError } = pockets;
    return {
      additionalData: {
        pockets: namedPockets,
        hasFailed: isError && !currentData,
      },
      isLoading: pockets.isFetching && !currentData,
    };
  }
  if (!asksForTransactions) return { isLoading: false };
  return {
    additionalData: {
      ...list,
      isLoadingTransactions: isLoading,
      isFetchingTransactions: isFetching,
    },
    isLoading,
  };
}

/** What can be disputed in the pocket that was chosen, page by page. */
function useDisputableTransactions({ skip }: { skip: boolean }) {
  const userId = useAppSelector(selectUserId);
  const { formState, purchase } = useTransactionDisputeForm();
  const pocketId = formState.selectedPocketId;
  const query = useGetDisputableTransactionsInfiniteQuery(
    skip || !pocketId ? skipToken : { userId, pocketId },
  );
  const pages = query.currentData?.pages;
  // A new charge moves the last row of one page on to the next.
  const rows = new Map(pages?.flatMap((page) => page.transactions).map((row) => [row.trn_id, row]));
  const retry = query.isFetchNextPageError ? query.fetchNextPage : query.refetch;

  // Whoever comes from an older purchase finds it picked, and at the top.
  const own = purchase && rows.get(purchase.transactionId);
  const isSought = purchase?.pocketId === pocketId && !own && query.hasNextPage && !query.isError;
  const { isFetching, fetchNextPage } = query;
  useEffect(() => {
    if (isSought && !isFetching) void fetchNextPage();
  }, [isSought, isFetching, fetchNextPage]);

  return {
    transactions: [...new Set([own, ...rows.values()])].filter((row) => row !== undefined),
    isLoading: (query.isFetching && !pages) || isSought,
    isFetching: query.isFetching,
    onListEndReached: query.hasNextPage ? query.fetchNextPage : undefined,
    retry: query.isError ? () => retry() : undefined,
  };
}

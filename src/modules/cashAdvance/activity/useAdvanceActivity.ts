/*
 * Gathers the cash advance account, its paged transactions and the repay and refresh actions for
 * the activity screen. The account is read first, because its ID is the argument of the
 * transaction query and a precondition of both actions. Until that ID is there, the query is
 * skipped, and repaying or refreshing only logs an error.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { useRefetchOrDelay } from '@/core/hooks/useRefetchOrDelay';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useGetCashAdvanceTransactionsInfiniteQuery } from '@/domain/cashAdvance/cashAdvanceApi';
import { useCashAdvanceAccount } from '@/domain/cashAdvance/useCashAdvanceAccount';
import { createUuid } from '@/platform/createUuid';
import type { CashAdvanceNavigation } from '../routes';

const logger = new EnhancedLogger({
  namespace: 'CashAdvanceActivityScreen',
  teamTag: 'CORE_APP',
});

/** What is owed, how it came about, and the way to pay it back. */
export function useAdvanceActivity() {
  const navigation = useNavigation<CashAdvanceNavigation>();
  const account = useCashAdvanceAccount();
  const { cashAdvanceAccountId: accountId } = account;
  const list = useAdvanceTransactions(accountId);

  function repay() {
    if (!accountId) {
      logger.error('CashAdvanceAccountId is not defined, unable to proceed with payment');
      return;
    }
    // The key is made once per call, so each opening of the payment screen gets its own, and it
    // travels with the route params.
    navigation.navigate('CashAdvancePaymentScreen', {
      idempotencyKey: createUuid(),
      cashAdvanceAccountId: accountId,
      cashAdvanceUnpaidBalance: account.cashAdvanceUnpaidBalance,
    });
  }

  const refresh = useRefetchOrDelay(async () => {
    if (!accountId) {
      logger.error('CashAdvanceAccountId is not defined, unable to proceed with refresh');
      return;
    }
    // Both requests run side by side. Failures are looked for in the results, because an RTK Query
    // refetch resolves with an error field rather than rejecting; if both fail, only the account's
    // error is logged.
    const results = await Promise.all([account.refetch(), list.refetch()]);
    const failed = results.find((result) => result?.error);
    if (failed) logger.error('Error refreshing cash advance data', { err: failed.error });
  });

  return { account, list, repay, refresh };
}

/** The rows of an advance, page by page. */
function useAdvanceTransactions(accountId: string | undefined) {
  const isFocused = useIsFocused();
  // Out of focus or without an account ID, the skip token keeps the query from asking for
  // anything.
  const query = useGetCashAdvanceTransactionsInfiniteQuery(
    accountId && isFocused ? { account_id: accountId } : skipToken,
  );
  const pages = query.data?.pages;
  // isLoading is also true while the query is skipped and has no pages, so the skeleton covers the
  // wait for the account ID. If a later page fails, retry asks for that page alone; after any
  // other failure it refetches the list. fetchNextPage is withheld during any fetch, so scrolling
  // can't start a second one.
  return {
    transactions: pages?.flatMap(({ transactions = [] }) => transactions) ?? [],
    isLoading: !pages && !query.isError,
    isFetchingNextPage: query.isFetchingNextPage,
    hasFailed: query.isError,
    fetchNextPage: query.hasNextPage && !query.isFetching ? query.fetchNextPage : undefined,
    refetch: query.refetch,
    retry: query.isFetchNextPageError ? query.fetchNextPage : query.refetch,
  };
}

export type AdvanceList = ReturnType<typeof useAdvanceTransactions>;

import { useEffect, useEffectEvent } from 'react';
import { useSearchCreditCardTransactionsInfiniteQuery } from './creditCardApi';
import type { CreditCardSearch } from './endpoints';
import { useCreditCardAccountId, useCreditCardUserFeatures } from './useCreditCardAccount';

interface SearchOptions {
  skip?: boolean;
  /** Fetches page after page without being asked, for whoever must know them all. */
  wantsAll?: boolean;
}

/** What went over the credit card, newest first, page by page; only of the search that is asked for now. */
export function useSearchCreditCardTransactions(
  search: CreditCardSearch,
  { skip = false, wantsAll = false }: SearchOptions = {},
) {
  const accountId = useCreditCardAccountId();
  const features = useCreditCardUserFeatures('can_view_cc_transactions');
  const canView = Boolean(accountId) && features.feature;
  const query = useSearchCreditCardTransactionsInfiniteQuery(
    { ...search, account_id: accountId ?? '' },
    { skip: skip || !canView, refetchOnMountOrArgChange: true, refetchCachedPages: false },
  );
  const pages = query.currentData?.pages;
  const isAccountMissing = !features.ccAccountId && features.isError;
  const hasFailed = query.isError || isAccountMissing;
  const fetchMore =
    query.hasNextPage && !query.isFetching && !query.isError ? query.fetchNextPage : undefined;

  const fetchOn = useEffectEvent(() => void fetchMore?.());
  const isMoreWanted = wantsAll && fetchMore !== undefined;
  useEffect(() => {
    if (isMoreWanted) fetchOn();
  }, [isMoreWanted]);

  return {
    transactions: pages?.flatMap(({ transactions }) => transactions) ?? [],
    /** The account lets nobody see them. */
    isHidden: features.ccAccountId !== undefined && !canView,
    isLoading:
      !hasFailed && (canView ? !pages || (wantsAll && query.hasNextPage) : features.isLoading),
    isFetching: query.isFetching,
    isFetchingNextPage: query.isFetchingNextPage,
    hasFailed,
    error: query.error ?? features.error,
    fetchMore,
    refetch: query.refetch,
    retry: () => {
      if (isAccountMissing) return features.refetch();
      return query.isFetchNextPageError ? query.fetchNextPage() : query.refetch();
    },
  };
}

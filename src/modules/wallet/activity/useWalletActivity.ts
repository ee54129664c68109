import { useEffect, useMemo } from 'react';
import { useScrollLayoutOnEndReached } from 'vantu-ui/templates/useScrollLayoutOnEndReached';
import { selectActiveWalletId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { TWO_SEC_IN_MS } from '@/core/time/timeConstants';
import type { WalletActivityPage, WalletTransaction } from '@/domain/wallet/endpoints';
import { useGetCardTransactionsInfiniteQuery } from '@/domain/wallet/haldenPaymentsApi';

const PAGE = 20;
const SEARCHED_PAGE = 100;

/** The payments made with the wallet, of which more come as the customer scrolls to the end. */
export function useWalletActivity() {
  const wallet_id = useAppSelector(selectActiveWalletId) ?? '';
  const activity = useGetCardTransactionsInfiniteQuery(
    { wallet_id, limit: PAGE, excludeFailed: true },
    { skip: !wallet_id, refetchOnMountOrArgChange: true, refetchCachedPages: false },
  );
  const { data, hasNextPage, isFetching, fetchNextPage } = activity;
  const scrollHandler = useScrollLayoutOnEndReached({
    onEndReached: () => {
      if (hasNextPage && !isFetching) void fetchNextPage();
    },
    throttle: TWO_SEC_IN_MS,
    bottomPadding: 'm',
  });
  const transactions = useMemo(
    () => uniquePayments(data?.pages.flatMap(({ payments }) => payments.data) ?? []),
    [data],
  );
  return { ...activity, transactions, scrollHandler };
}

/**
 * One payment. A link may name an old one, which is looked for in pages of their own: those that the list has read
 * are all drawn.
 */
export function useWalletPayment(id: string) {
  const wallet_id = useAppSelector(selectActiveWalletId) ?? '';
  const listed = useGetCardTransactionsInfiniteQuery(
    { wallet_id, limit: PAGE, excludeFailed: true },
    { skip: !wallet_id },
  );
  const newer = findPayment(listed.data, id);
  const isOlder = !newer && listed.hasNextPage;
  const searched = useGetCardTransactionsInfiniteQuery(
    { wallet_id, limit: SEARCHED_PAGE, excludeFailed: true },
    { skip: !isOlder },
  );
  const payment = newer ?? findPayment(searched.data, id);
  const query = isOlder ? searched : listed;
  const { fetchNextPage } = searched;
  const isOnNextPage = !payment && searched.hasNextPage && !query.isFetching && !query.isError;
  useEffect(() => {
    if (isOnNextPage) void fetchNextPage();
  }, [isOnNextPage, fetchNextPage]);
  return {
    query: { currentData: payment, isFetching: query.isFetching || isOnNextPage },
    retry: () => wallet_id && query.refetch(),
  };
}

const findPayment = (list: { pages: WalletActivityPage[] } | undefined, id: string) =>
  list?.pages
    .flatMap(({ payments }) => payments.data)
    .find(({ transaction_id }) => transaction_id === id);

export type WalletActivity = ReturnType<typeof useWalletActivity>;

/** A payment made meanwhile pushes the last one of a page onto the next page, where it comes again. */
export const uniquePayments = (payments: WalletTransaction[]): WalletTransaction[] =>
  Array.from(new Map(payments.map((payment) => [payment.transaction_id, payment])).values());

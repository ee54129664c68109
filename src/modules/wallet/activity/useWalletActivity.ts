import { useEffect, useMemo } from 'react';
import { useScrollLayoutOnEndReached } from 'vantu-ui/templates/useScrollLayoutOnEndReached';
import { selectActiveWalletId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { TWO_SEC_IN_MS } from '@/core/time/timeConstants';
import type { WalletTransaction } from '@/domain/wallet/endpoints';
import { useGetCardTransactionsInfiniteQuery } from '@/domain/wallet/haldenPaymentsApi';

const PAGE = 20;

/** The payments made with the wallet, of which more come as the customer scrolls to the end. */
export function useWalletActivity() {
  const wallet_id = useAppSelector(selectActiveWalletId) ?? '';
  const activity = useGetCardTransactionsInfiniteQuery(
    { wallet_id, limit: PAGE, excludeFailed: true },
    { skip: !wallet_id, refetchOnMountOrArgChange: true },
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

/** One payment. A link may name one that stands on a page further on. */
export function useWalletPayment(id: string) {
  const wallet_id = useAppSelector(selectActiveWalletId) ?? '';
  const { data, hasNextPage, isFetching, isError, fetchNextPage, refetch } =
    useGetCardTransactionsInfiniteQuery(
      { wallet_id, limit: PAGE, excludeFailed: true },
      { skip: !wallet_id },
    );
  const payment = data?.pages
    .flatMap(({ payments }) => payments.data)
    .find(({ transaction_id }) => transaction_id === id);
  const isOnNextPage = !payment && hasNextPage && !isFetching && !isError;
  useEffect(() => {
    if (isOnNextPage) void fetchNextPage();
  }, [isOnNextPage, fetchNextPage]);
  return { payment, hasFailed: !payment && !isFetching && !isOnNextPage, retry: refetch };
}

export type WalletActivity = ReturnType<typeof useWalletActivity>;

/** A payment made meanwhile pushes the last one of a page onto the next page, where it comes again. */
export const uniquePayments = (payments: WalletTransaction[]): WalletTransaction[] =>
  Array.from(new Map(payments.map((payment) => [payment.transaction_id, payment])).values());

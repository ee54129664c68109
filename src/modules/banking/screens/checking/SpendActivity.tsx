import { skipToken } from '@reduxjs/toolkit/query/react';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TransactionList } from '@/modules/transactions/list/TransactionList';
import { useGetBankingPocketsPocketIdCombinedTransactionsQuery } from '../../endpoints/bankingPocketsApi';
import { transactionsSortFunction } from '../../pockets/transactionsSortFunction';
import '../strings';
import { usePocketTransactionsRequest } from '../usePocketTransactionsRequest';

/** The latest that came into checking and went out of it. */
export function SpendActivity({ pocketId }: { pocketId?: string }) {
  const userId = useAppSelector(selectUserId);
  const request = usePocketTransactionsRequest({ userId, pocketId });
  const { data, isError, isLoading, refetch } =
    useGetBankingPocketsPocketIdCombinedTransactionsQuery(request ?? skipToken);
  if (isError && !data) {
    return (
      <LoadFailedCard
        title={templateTs1('checkingActivityLoadFailed')}
        onRetry={refetch}
        testID="spend-activity-failed"
      />
    );
  }
  return (
    <TransactionList
      items={[...(data?.transactions ?? [])].sort(transactionsSortFunction)}
      skeleton={isLoading}
      testID="spend-activity"
    />
  );
}

/*
 * Lists the latest transactions of one pocket, with a skeleton until they arrive and an error card
 * with a retry if they can't be loaded. Rows are sorted here, and the list shows up to SHOWN_ROWS
 * of them before offering the rest on a separate screen.
 */
import { useNavigation } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TransactionList } from '@/modules/transactions/list/TransactionList';
import { useOpenTransactionDetails } from '@/modules/transactions/navigation/useOpenTransactionDetails';
import { useGetBankingPocketsPocketIdCombinedTransactionsQuery } from '../../endpoints/bankingPocketsApi';
import { transactionsSortFunction } from '../../pockets/transactionsSortFunction';
import '../strings';
import { usePocketTransactionsRequest } from '../usePocketTransactionsRequest';

const SHOWN_ROWS = 10;

/** The latest that came into checking and went out of it. */
export function SpendActivity({ pocketId }: { pocketId: string }) {
  const { navigate } = useNavigation();
  const openDetails = useOpenTransactionDetails();
  const userId = useAppSelector(selectUserId);
  const request = usePocketTransactionsRequest({ userId, pocketId });
  // Without a request, skipToken keeps the query idle; data stays undefined and the skeleton
  // shows.
  const { data, isError, refetch } = useGetBankingPocketsPocketIdCombinedTransactionsQuery(
    request ?? skipToken,
  );
  // A failed refetch keeps the rows already loaded on screen.
  if (isError && !data) {
    return (
      <LoadFailedCard
        title={templateTs1('checkingActivityLoadFailed')}
        onRetry={refetch}
        testID="spend-activity-failed"
      />
    );
  }
  // Copied first because sort works in place and the query cache must not be changed. With 10 rows
  // there is no button for more; with 11 there is.
  const rows = [...(data?.transactions ?? [])].sort(transactionsSortFunction);
  return (
    <TransactionList
      items={rows}
      onPressItem={openDetails}
      itemLimit={SHOWN_ROWS}
      showAllButton={rows.length > SHOWN_ROWS}
      onShowAll={() => navigate('PocketTransactions', { pocketId })}
      skeleton={!data}
      testID="spend-activity"
    />
  );
}

/*
 * Fetches a pocket's combined transactions, sorts them and shows the first ten, with a way on to
 * the full list. The query's state decides between a failure card, a skeleton and the rows.
 */
import { useNavigation } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { TransactionList } from '@/components/transactions/TransactionList';
import { useOpenTransactionDetails } from '@/components/transactions/useOpenTransactionDetails';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsPocketIdCombinedTransactionsQuery } from '@/domain/banking/bankingPocketsApi';
import { transactionsSortFunction } from '@/domain/transactions/transactionRows';
import '../strings';
import { usePocketTransactionsRequest } from '@/domain/banking/pockets/usePocketTransactionsRequest';

/**
 * Also the threshold for the button: 10 rows fit without it, an eleventh brings it up.
 */
const SHOWN_ROWS = 10;

/** The latest that came into checking and went out of it. */
export function SpendActivity({ pocketId }: { pocketId: string }) {
  const { navigate } = useNavigation();
  const openDetails = useOpenTransactionDetails();
  const userId = useAppSelector(selectUserId);
  // As long as there is no request, skipToken holds the query back; data stays undefined and the
  // skeleton shows.
  const request = usePocketTransactionsRequest({ userId, pocketId });
  const { data, isError, refetch } = useGetBankingPocketsPocketIdCombinedTransactionsQuery(
    request ?? skipToken,
  );
  // A failed refresh keeps the rows that were loaded before; the card is for a failure with
  // nothing to show.
  if (isError && !data) {
    return (
      <LoadFailedCard
        title={templateTs1('checkingActivityLoadFailed')}
        onRetry={refetch}
        testID="spend-activity-failed"
      />
    );
  }
  // Sorted as a copy, because sort works in place and the array belongs to the query cache.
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

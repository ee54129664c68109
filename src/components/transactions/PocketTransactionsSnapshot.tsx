/*
 * Fetches a pocket's combined transactions, sorts them and hands them to TransactionList with a
 * limit on the rows. The user and the pocket make up the request, and until there is one the query
 * is skipped and the list stays a skeleton. A failure replaces the list only when there is nothing
 * to show. Pressing a row opens its details, and the button for the rest leads to the pocket's own
 * screen.
 */
import { useNavigation } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsPocketIdCombinedTransactionsQuery } from '@/domain/banking/bankingPocketsApi';
import { usePocketTransactionsRequest } from '@/domain/banking/pockets/usePocketTransactionsRequest';
import { transactionsSortFunction } from '@/domain/transactions/transactionRows';
import { TransactionList } from './TransactionList';
import { useOpenTransactionDetails } from './useOpenTransactionDetails';
import '@/domain/transactions/strings';

interface PocketTransactionsSnapshotProps {
  pocketId: string;
  /** How many rows to show at most. */
  itemLimit?: number;
  product?: ProductName;
  testID: string;
}

/** The latest that came into a pocket and went out of it. */
export function PocketTransactionsSnapshot(props: PocketTransactionsSnapshotProps) {
  const { pocketId, itemLimit = 10, product, testID } = props;
  const { navigate } = useNavigation();
  const openDetails = useOpenTransactionDetails(pocketId);
  const userId = useAppSelector(selectUserId);
  const request = usePocketTransactionsRequest({ userId, pocketId });
  // skipToken holds the query back while there is no request. currentData belongs to the present
  // request alone, so after a change of pocket the former pocket's rows do not linger.
  const { currentData, isError } = useGetBankingPocketsPocketIdCombinedTransactionsQuery(
    request ?? skipToken,
  );
  // A refresh that fails while rows are at hand leaves them on screen; only a failure without data
  // shows the card.
  if (isError && !currentData) {
    return (
      <LoadFailedCard title={templateTs1('pocketActivityLoadFailed')} testID={`${testID}-failed`} />
    );
  }
  // Sorted in a copy, because sort works in place and the array belongs to the query cache, which
  // must not be changed. Without data this is an empty list.
  const rows = [...(currentData?.transactions ?? [])].sort(transactionsSortFunction);
  // The whole sorted list goes in along with the limit. The button depends on the full count: with
  // the default limit of 10, ten rows show no button and eleven do.
  return (
    <TransactionList
      items={rows}
      onPressItem={openDetails}
      itemLimit={itemLimit}
      showAllButton={rows.length > itemLimit}
      onShowAll={() => navigate('PocketTransactions', { pocketId })}
      skeleton={!currentData}
      product={product}
      testID={testID}
    />
  );
}

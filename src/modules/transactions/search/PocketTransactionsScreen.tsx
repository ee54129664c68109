/*
 * Joins the activity page's search controls to the list of results. usePocketSearch gives both
 * halves, the parameters for the list and the props for the page, so what the customer sets and
 * what is fetched come from one search.
 */
import type { RouteProp } from '@react-navigation/native';
import { TransactionsActivityPage } from '@/components/transactions/activityPage/TransactionsActivityPage';
import type { TransactionsRoutes } from '../routes';
import { PocketTransactions } from './PocketTransactions';
import { usePocketSearch } from './usePocketSearch';

interface PocketTransactionsScreenProps {
  route: RouteProp<TransactionsRoutes, 'PocketTransactions'>;
}

/** All activity of one pocket, to search and filter. */
export function PocketTransactionsScreen({ route }: PocketTransactionsScreenProps) {
  // The pocket comes from the route alone, so whoever navigates here must pass its ID.
  const { pocketId } = route.params;
  const { searchParams, page } = usePocketSearch(pocketId);
  return (
    <TransactionsActivityPage {...page} testID="pocket-activity">
      <PocketTransactions
        pocketId={pocketId}
        searchParams={searchParams}
        testID="pocket-transactions"
      />
    </TransactionsActivityPage>
  );
}

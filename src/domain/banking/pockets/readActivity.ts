import { BANKING_TRANSACTION_FETCH_LIMIT } from '@/core/api/constants/generalConstants';
import { setForceRefreshFlagTrue } from '@/core/api/invalidateTags';
import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectUsesTransactionRefreshEndpoint } from '@/domain/bankingUser/bankingFeatureSelectors';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { joinRows } from '@/domain/transactions/transactionRows';
import { bankingPocketsApi } from '../bankingPocketsApi';
import { latestTransactionsRequest } from './usePocketTransactionsRequest';

type Store = Pick<AppStore, 'dispatch' | 'getState'>;
/** How fresh a list must be: always read anew, or no older than so many seconds. */
type Options = { subscribe: false; forceRefetch: true | number };
type Rows = Promise<TransactionListTransaction[]>;

const { getBankingPocketsPocketIdCombinedTransactions, getLoanPocketsPocketIdTransactions } =
  bankingPocketsApi.endpoints;

/** The latest activity of a pocket, which the bank looks up anew where it must be fresh. */
export async function readPocketActivity(
  { dispatch, getState }: Store,
  pocketId: string,
  options: Options,
): Rows {
  if (options.forceRefetch === true) {
    setForceRefreshFlagTrue({ dispatch, pocketIdArray: [pocketId] });
  }
  const request = latestTransactionsRequest(
    { pocketId, userId: selectUserId(getState()) },
    selectUsesTransactionRefreshEndpoint(getState()),
  );
  const { initiate } = getBankingPocketsPocketIdCombinedTransactions;
  return (await dispatch(initiate(request, options)).unwrap()).transactions;
}

/** A loan has a second list beside the one of all pockets: a payment may show in either. */
export async function readLoanActivity(store: Store, pocketId: string, options: Options): Rows {
  const userId = selectUserId(store.getState());
  const limit = BANKING_TRANSACTION_FETCH_LIMIT;
  const { initiate } = getLoanPocketsPocketIdTransactions;
  const [rows, ownRows] = await Promise.all([
    readPocketActivity(store, pocketId, options),
    store.dispatch(initiate({ pocketId, userId, limit }, options)).unwrap(),
  ]);
  return joinRows(rows, ownRows);
}

import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/rootReducer';
import { EMPTY_ARRAY, sharedSelector } from '@/core/store/selectors';
import { creditBuilderPocketsApi } from '@/domain/creditBuilder/creditBuilderPocketsApi';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { joinRows, transactionsSortFunction } from '@/domain/transactions/transactionRows';
import { bankingPocketsApi, type PocketTransactionsArgs } from '../bankingPocketsApi';

type Rows = TransactionListTransaction[];

/** The cached reply that a screen asked for with the same arguments. */
export const selectCombinedPocketTransactions = sharedSelector(
  (
    userId: string,
    pocketId: string,
    limit: number | undefined,
    use_new_refresh_endpoint: boolean,
  ) =>
    bankingPocketsApi.endpoints.getBankingPocketsPocketIdCombinedTransactions.select({
      userId,
      pocketId,
      limit,
      include_pending_rdcs: true,
      use_new_refresh_endpoint,
    }),
);

const selectNoRows = () => EMPTY_ARRAY;

/** Both kinds of rows in one list, the latest first. */
const makeSelectList = (
  selectOwnRows: (args: PocketTransactionsArgs) => (state: RootState) => Rows,
) =>
  sharedSelector(
    (
      userId: string,
      pocketId: string,
      limit: number | undefined,
      use_new_refresh_endpoint: boolean,
    ) =>
      createSelector(
        [
          selectCombinedPocketTransactions(userId, pocketId, limit, use_new_refresh_endpoint),
          selectOwnRows({ userId, pocketId, limit }),
        ],
        ({ data }, ownRows) =>
          joinRows(data?.transactions ?? [], ownRows).sort(transactionsSortFunction),
      ),
  );

export const selectCombinedPocketTransactionsList = makeSelectList(() => selectNoRows);

export const selectPosLoanPocketTransactionsList = makeSelectList((args) => {
  const select = bankingPocketsApi.endpoints.getLoanPocketsPocketIdTransactions.select(args);
  return (state) => select(state).data ?? EMPTY_ARRAY;
});
/** What the loan's activity card lists. */
export const selectPosLoanPocketTransactionsSnapshot = selectPosLoanPocketTransactionsList;

export const selectCreditBuilderPocketTransactionsList = makeSelectList((args) => {
  const { getCreditBuilderPocketsPocketIdTransactions } = creditBuilderPocketsApi.endpoints;
  const select = getCreditBuilderPocketsPocketIdTransactions.select(args);
  return (state) => select(state).data ?? EMPTY_ARRAY;
});
export const selectCreditBuilderPocketTransactionsSnapshot =
  selectCreditBuilderPocketTransactionsList;

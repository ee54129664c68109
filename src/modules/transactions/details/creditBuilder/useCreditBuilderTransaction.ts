import { skipToken } from '@reduxjs/toolkit/query/react';
import { BANKING_TRANSACTION_FETCH_LIMIT } from '@/core/api/constants/generalConstants';
import { selectUsesTransactionRefreshEndpoint } from '@/core/bankingUser/bankingFeatureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { BankingTransactionDetails } from '@/domain/banking/endpoints/transactionDetails';
import { selectCreditBuilderPocketTransactionsSnapshot } from '@/domain/banking/pockets/pocketTransactionSelectors';
import {
  useGetCreditBuilderPocketsPocketIdTransactionsQuery,
  useGetCreditBuilderPocketsQuery,
} from '@/domain/creditBuilder/creditBuilderPocketsApi';
import { useDefaultCreditBuilderPocket } from '@/domain/creditBuilder/useDefaultCreditBuilderPocket';
import type { TransactionDetailsParams } from '../../routes';

const limit = BANKING_TRANSACTION_FETCH_LIMIT;

/** The banking service has no details of these: they are rows of the account's own list. */
export function useCreditBuilderTransaction({ trnId, sequenceNumber }: TransactionDetailsParams) {
  const userId = useAppSelector(selectUserId);
  const usesRefreshEndpoint = useAppSelector(selectUsesTransactionRefreshEndpoint);
  const { pocketIds, pocket } = useDefaultCreditBuilderPocket();
  const pocketId = pocket?.pocket_id ?? '';
  const pockets = useGetCreditBuilderPocketsQuery(pocketIds ? { pocketIds } : skipToken);
  const list = useGetCreditBuilderPocketsPocketIdTransactionsQuery(
    pocketId ? { pocketId, userId, limit } : skipToken,
  );
  const row = useAppSelector(
    selectCreditBuilderPocketTransactionsSnapshot(userId, pocketId, limit, usesRefreshEndpoint),
  ).find((each) => each.trn_id === trnId && each.sequence_number === sequenceNumber);
  const transaction: BankingTransactionDetails | undefined = row && {
    pocket_name: pocket?.name,
    ...row,
  };
  return {
    transaction,
    hasFailed: !row && !pockets.isFetching && !list.isFetching,
    refetch: () => (pocketId ? list.refetch() : pocketIds && pockets.refetch()),
  };
}

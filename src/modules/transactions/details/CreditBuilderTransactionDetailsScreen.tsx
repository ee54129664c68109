import type { RouteProp } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { Divider } from 'vantu-ui/atoms/Divider';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { MerchantDetails } from '@/components/transactions/MerchantDetails';
import { BANKING_TRANSACTION_FETCH_LIMIT } from '@/core/api/constants/generalConstants';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectCreditBuilderPocketTransactionsSnapshot } from '@/domain/banking/pockets/pocketTransactionSelectors';
import { selectUsesTransactionRefreshEndpoint } from '@/domain/bankingUser/bankingFeatureSelectors';
import {
  useGetCreditBuilderPocketsPocketIdTransactionsQuery,
  useGetCreditBuilderPocketsQuery,
} from '@/domain/creditBuilder/creditBuilderPocketsApi';
import { useDefaultCreditBuilderPocket } from '@/domain/creditBuilder/creditBuilderSelectors';
import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import { getTransactionHeader } from '@/domain/transactions/transactionTexts';
import type { TransactionsRoutes } from '../routes';
import { TransactionDetailsHeader } from './TransactionDetailsHeader';
import { TransactionDetailsLayout } from './TransactionDetailsLayout';
import { TransactionDetailsList } from './TransactionDetailsList';

type Props = { route: RouteProp<TransactionsRoutes, 'CreditBuilderTransactionDetails'> };

/** One payment, fee or payout of the credit builder account. */
export function CreditBuilderTransactionDetailsScreen({ route }: Props) {
  const { query, retry } = useCreditBuilderTransaction(route.params);
  return (
    <TransactionDetailsLayout query={query} onRetry={retry}>
      {(transaction) => (
        <>
          <TransactionDetailsHeader
            transaction={transaction}
            icon={
              <CircleWell color="productCreditBuilderPrimary">
                <VANTUIcon
                  name="ProductCreditBuilder"
                  size="l"
                  color="productCreditBuilderExtraDark"
                />
              </CircleWell>
            }
          />
          <Divider marginBottom="l" />
          <MerchantDetails
            posGeo={transaction.pos_geo}
            merchantName={getTransactionHeader(transaction)}
          />
          <TransactionDetailsList pocketTransaction={transaction} hostScreen={route.name} />
        </>
      )}
    </TransactionDetailsLayout>
  );
}

const limit = BANKING_TRANSACTION_FETCH_LIMIT;

/** The banking service has no details of these: they are rows of the account's own list. */
function useCreditBuilderTransaction(
  params: TransactionsRoutes['CreditBuilderTransactionDetails'],
) {
  const { trnId, sequenceNumber } = params;
  const userId = useAppSelector(selectUserId);
  const usesRefreshEndpoint = useAppSelector(selectUsesTransactionRefreshEndpoint);
  const { pocketIds, pocket } = useDefaultCreditBuilderPocket();
  const pocketId = params.pocketId ?? pocket?.pocket_id ?? '';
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
    query: { currentData: transaction, isFetching: pockets.isFetching || list.isFetching },
    retry: () => (pocketId ? list.refetch() : pocketIds && pockets.refetch()),
  };
}

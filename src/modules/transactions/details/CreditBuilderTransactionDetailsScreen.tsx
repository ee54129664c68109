import type { RouteProp } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { Divider } from 'vantu-ui/atoms/Divider';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { MerchantDetails } from '@/components/transactions/MerchantDetails';
import { BANKING_TRANSACTION_FETCH_LIMIT } from '@/core/api/constants/generalConstants';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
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
import { TransactionDetailsList } from './TransactionDetailsList';
import './strings';

type Props = { route: RouteProp<TransactionsRoutes, 'CreditBuilderTransactionDetails'> };

/** One payment, fee or payout of the credit builder account. */
export function CreditBuilderTransactionDetailsScreen({ route }: Props) {
  const { transaction, hasFailed, refetch } = useCreditBuilderTransaction(route.params);
  if (hasFailed) {
    return (
      <ScrollLayout testID="transaction-details">
        <LoadFailedCard
          title={templateTs1('transactionDetailsLoadFailed')}
          onRetry={refetch}
          testID="transaction-details-failed"
        />
      </ScrollLayout>
    );
  }
  return (
    <ScrollLayout testID="transaction-details">
      <TransactionDetailsHeader
        transaction={transaction}
        icon={
          <CircleWell color="productCreditBuilderPrimary" skeleton={!transaction}>
            <VANTUIcon name="ProductCreditBuilder" size="l" color="productCreditBuilderExtraDark" />
          </CircleWell>
        }
      />
      <Divider marginBottom="l" />
      {transaction ? (
        <MerchantDetails
          posGeo={transaction.pos_geo}
          merchantName={getTransactionHeader(transaction)}
        />
      ) : null}
      <TransactionDetailsList
        pocketTransaction={transaction}
        skeleton={!transaction}
        hostScreen={route.name}
      />
    </ScrollLayout>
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
    transaction,
    hasFailed: !row && !pockets.isFetching && !list.isFetching,
    refetch: () => (pocketId ? list.refetch() : pocketIds && pockets.refetch()),
  };
}

import type { RouteProp } from '@react-navigation/native';
import { Divider } from 'vantu-ui/atoms/Divider';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { MerchantDetails } from '@/components/MerchantDetails';
import { getTransactionHeader } from '@/domain/transactions/rules/transactionTexts';
import type { TransactionsRoutes } from '../../routes';
import { TransactionDetailsHeader } from '../TransactionDetailsHeader';
import { TransactionDetailsLayout } from '../TransactionDetailsLayout';
import { TransactionDetailsList } from '../TransactionDetailsList';
import { useCreditBuilderTransaction } from './useCreditBuilderTransaction';

type Props = { route: RouteProp<TransactionsRoutes, 'CreditBuilderTransactionDetails'> };

/** One payment, fee or payout of the credit builder account. */
export function CreditBuilderTransactionDetailsScreen({ route }: Props) {
  const { transaction, hasFailed, refetch } = useCreditBuilderTransaction(route.params);
  return (
    <TransactionDetailsLayout hasFailed={hasFailed} onRetry={refetch}>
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
    </TransactionDetailsLayout>
  );
}

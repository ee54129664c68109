import { StackActions, useNavigation } from '@react-navigation/native';
import { CryptoTransactionCell } from '@/components/transactions/CryptoTransactionCell';
import type { CryptoOrder } from '@/domain/crypto/endpoints';
import { RelatedCard } from './RelatedCard';

interface CryptoLinkedTransactionCellProps {
  originalTransaction: CryptoOrder;
  hideHeader?: boolean;
  detailsStack?: string;
}

/** The order behind money that went into a coin or came out of it. */
export function CryptoLinkedTransactionCell(props: CryptoLinkedTransactionCellProps) {
  const { originalTransaction: order, detailsStack = 'CryptoStack', hideHeader } = props;
  const navigation = useNavigation();
  const params = {
    orderId: order.order_id,
    finxactTransactionId: order.finxact_transaction_id,
    // It would be the transaction that the customer comes from.
    showRelatedTransaction: false,
  };
  const open = () =>
    navigation.dispatch(
      StackActions.push(detailsStack, { screen: 'CryptoTransactionDetails', params }),
    );
  return (
    <RelatedCard hideHeader={hideHeader} onPress={open}>
      <CryptoTransactionCell
        transaction={order}
        chevron
        borderBottom={false}
        testID={`crypto-transaction-${order.order_id ?? order.quote_id}`}
      />
    </RelatedCard>
  );
}

import { StackActions, useNavigation } from '@react-navigation/native';
import { CellTemplate } from '@/components/transactions/CellTemplate';
import { toDetailsParams } from '@/components/transactions/toDetailsParams';
import type { TransactionListTransaction } from '@/domain/transactions/TransactionListTransaction';
import { RelatedCard } from './related/RelatedCard';

interface ParentTransactionProps {
  originalTransaction: TransactionListTransaction;
  hideHeader?: boolean;
  detailsScreen?: 'TransactionDetailsModal' | 'GlobalTransferTransactionDetails';
}

/** A related transaction. Its details open over these, so that back retraces the way. */
export function ParentTransaction(props: ParentTransactionProps) {
  const { originalTransaction, hideHeader, detailsScreen = 'TransactionDetailsModal' } = props;
  const { dispatch } = useNavigation();
  return (
    <RelatedCard
      hideHeader={hideHeader}
      onPress={() =>
        dispatch(StackActions.push(detailsScreen, toDetailsParams(originalTransaction)))
      }
    >
      <CellTemplate item={originalTransaction} chevron testID="related-transaction" />
    </RelatedCard>
  );
}

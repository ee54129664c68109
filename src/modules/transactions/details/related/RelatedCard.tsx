import { StackActions, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { CellTemplate } from '@/components/transactions/CellTemplate';
import { toDetailsParams } from '@/components/transactions/useOpenTransactionDetails';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import '../strings';

interface RelatedCardProps {
  hideHeader?: boolean;
  /** The whole card is the control, so the cell in it takes no press of its own. */
  onPress: (() => void) | undefined;
  children: ReactNode;
}

/** Holds the cell of something that belongs with a transaction. */
export const RelatedCard = ({ hideHeader, onPress, children }: RelatedCardProps) => (
  <Box testID="related-transaction">
    {hideHeader ? null : (
      <SectionTitle
        size="tiny"
        title={templateTs1('transactionDetailsRelatedTransaction')}
        testID="related-transaction"
      />
    )}
    <Card
      animation="background"
      animationColor="gray700"
      onPress={onPress}
      analytics={['RelatedTransaction']}
      testID="related-transaction-card"
    >
      {children}
    </Card>
  </Box>
);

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

/*
 * Looks up a single bank transaction and shows it as a row under its own small heading. The
 * identifiers from the props and the user's id from the store form the query, whose state picks
 * between the row, a skeleton and nothing at all. Pressing the row opens the details of the
 * fetched transaction on top of the present screen.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingTransactionsTrnIdSeqNbrQuery } from '@/domain/banking/bankingApi';
import { CellTemplate } from './CellTemplate';
import { SkeletonCell } from './SkeletonCell';
import { toDetailsParams } from './useOpenTransactionDetails';
import '@/domain/transactions/strings';

interface RelatedTransactionProps {
  transactionId: string;
  /**
   * Taken as 1 when left out, and sent as text, so the default reaches the query as "1".
   */
  sequenceNumber?: number;
  type?: string;
  analytics?: AnalyticsPair;
  testID: string;
}

/** The money that paid for an order, or that it brought. Nothing where the bank knows of none yet. */
export function RelatedTransaction(props: RelatedTransactionProps) {
  const {
    transactionId,
    sequenceNumber = 1,
    type = 'PostedTransaction',
    analytics,
    testID,
  } = props;
  // Kept whole because the press dispatches StackActions.push. A push adds another details modal
  // even when this row already stands in one, so going back returns to the screen the customer
  // came from.
  const navigation = useNavigation();
  const userId = useAppSelector(selectUserId);
  // currentData is empty while a different transaction is being fetched, so the row does not show
  // the former one under new identifiers.
  const { currentData, isFetching } = useGetBankingTransactionsTrnIdSeqNbrQuery({
    transactionId,
    sequenceNumber: String(sequenceNumber),
    userId,
    type,
  });
  // Reached by an answer without data and by a failed request alike, and the heading goes too.
  // While a first answer is on its way the skeleton is drawn instead, and a refetch with data at
  // hand keeps the row.
  if (!currentData && !isFetching) return null;
  return (
    <Box testID={testID}>
      <SectionTitle size="tiny" title={templateTs1('transactionDetailsRelatedTransaction')} />
      <Card>
        {currentData ? (
          <CellTemplate
            item={currentData}
            onPressItem={() =>
              navigation.dispatch(
                StackActions.push('TransactionDetailsModal', toDetailsParams(currentData)),
              )
            }
            chevron
            analytics={analytics}
            testID={testID}
          />
        ) : (
          <SkeletonCell testID={`${testID}-skeleton`} />
        )}
      </Card>
    </Box>
  );
}

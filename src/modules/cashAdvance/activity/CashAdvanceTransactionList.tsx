/*
 * Turns cash advance transactions into rows of the shared infinite list and maps the query state
 * to its skeleton, empty and failed looks. The query state comes in through the list prop, so
 * nothing is fetched here and paging and retry go back to the hook that owns it. A tap opens the
 * details screen, which needs the account ID as well as the row's transaction ID and sequence
 * number to find the transaction.
 */
import { useNavigation } from '@react-navigation/native';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { InfiniteTransactionList } from '@/components/transactions/list/InfiniteTransactionList';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CashAdvanceTransaction } from '@/domain/cashAdvance/endpoints';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { describeAdvance } from '../describeAdvance';
import type { CashAdvanceNavigation } from '../routes';
import type { AdvanceList } from './useAdvanceActivity';
import '../strings';

interface CashAdvanceTransactionListProps {
  accountId: string;
  list: AdvanceList;
  testID: string;
}

/** Every advance with its fee, and all that was paid back. */
export function CashAdvanceTransactionList(props: CashAdvanceTransactionListProps) {
  const { accountId, list, testID } = props;
  const { navigate } = useNavigation<CashAdvanceNavigation>();
  const title = templateTs1('cashAdvanceActivityTransactionListTitle');
  // Scrolling is left to the surrounding layout. The empty look needs both zero rows and no
  // failure: with zero rows and hasFailed true, showEmptyList is false and the retry message is
  // handed over instead.
  return (
    <InfiniteTransactionList
      items={list.transactions.map(toListRow)}
      onPress={({ trn_id, sequence_number }) =>
        navigate('CashAdvanceTransactionDetailsScreen', {
          accountId,
          transactionId: trn_id,
          sequenceNumber: String(sequence_number),
        })
      }
      scrollEnabled={false}
      cardHeaderText={title}
      cardSubHeaderText={templateTs1('cashAdvanceActivityEmptyText')}
      skeleton={list.isLoading}
      showEmptyList={list.transactions.length === 0 && !list.hasFailed}
      isFetching={list.isFetchingNextPage}
      error={
        list.hasFailed ? (
          <ListMessage
            title={title}
            text={templateTs1('cashAdvanceActivityFailedText')}
            buttonText={templateTs1('cashAdvanceRetryButton')}
            onPress={() => void list.retry()}
            analytics={['CashAdvanceActivityRetry']}
            testID={`${testID}-failed`}
          />
        ) : undefined
      }
      oneEndReached={list.fetchNextPage}
      testID={testID}
    />
  );
}

/**
 * The spread has to come first, so that the fields after it win over what the back end sent. A
 * repayment without is_debit, for instance, gets false from describeAdvance.
 */
function toListRow(transaction: CashAdvanceTransaction): TransactionListTransaction {
  const { title, isDebit } = describeAdvance(transaction);
  return {
    ...transaction,
    is_debit: isDebit,
    category: 'Transfer',
    description: title,
    type: 'PostedTransaction',
  };
}

import { SelectableCell } from '@/components/transactions/CellTemplate';
import {
  InfiniteTransactionListBase,
  type InfiniteTransactionListBaseProps,
} from '@/components/transactions/list/InfiniteTransactionListBase';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DisputableTransaction } from '@/domain/disputes/endpoints';
import { getTransactionKey } from '@/domain/transactions/transactionRows';
import { isTransactionSelectOption, toPicks, toTransactionAnswer } from '../form/answers';
import { type FieldProps, QuestionTitle } from './ChoiceCard';
import '../strings';

export function TransactionSelect(field: FieldProps) {
  const { question, initialValue, onOptionSelected, additionalData, testId } = field;
  const {
    transactions = [],
    onListEndReached,
    isFetchingTransactions,
    retry,
  } = additionalData ?? {};
  const pick = (row: DisputableTransaction) =>
    onOptionSelected({ questionId: question.id, answer: toTransactionAnswer(question, row) });
  return (
    <>
      <QuestionTitle question={question} testId={testId} />
      <FormInfiniteTransactionList
        items={transactions}
        selectedTrxIds={toPicks(initialValue)
          .filter(isTransactionSelectOption)
          .map(({ transaction_id }) => transaction_id)}
        onPress={pick}
        shouldShowTitle={false}
        showEmptyList={transactions.length === 0}
        cardHeaderText={templateTs1('disputeIntakeFormEmptyTransactionListTitle')}
        cardSubHeaderText={templateTs1('disputeIntakeFormEmptyTransactionList')}
        oneEndReached={onListEndReached}
        isFetching={isFetchingTransactions}
        error={
          retry && (
            <LoadFailedCard
              title={templateTs1('disputeIntakeFormTransactionsFailed')}
              onRetry={retry}
              testID={`${testId}-failed`}
            />
          )
        }
        testID={`${testId}-transactions`}
      />
    </>
  );
}

type Row = DisputableTransaction;
type ListProps = Omit<InfiniteTransactionListBaseProps<Row>, 'keyExtractor' | 'renderItem'> & {
  onPress: (row: Row) => void;
  selectedTrxIds: string[];
  testID: string;
};

/** A long history to pick from. */
const FormInfiniteTransactionList = ({ onPress, selectedTrxIds, ...list }: ListProps) => (
  <InfiniteTransactionListBase
    {...list}
    keyExtractor={getTransactionKey}
    renderItem={(row, index) => (
      // The phone's list hands a row's view on to another, which the cell alone wouldn't notice.
      <SelectableCell
        key={getTransactionKey(row)}
        item={row}
        isSelected={selectedTrxIds.includes(row.trn_id)}
        onPressItem={() => onPress(row)}
        // Nor would it notice that a further page has come.
        showBottomBorder={index < list.items.length - 1 || list.oneEndReached !== undefined}
        testID={list.testID}
      />
    )}
  />
);

import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DisputableTransaction } from '@/domain/transactions/disputes/DisputableTransaction';
import { isTransactionSelectOption, toPicks } from '../form/answers';
import '../strings';
import type { FieldProps } from './FieldProps';
import { FormInfiniteTransactionList } from './FormInfiniteTransactionList';
import { QuestionTitle } from './QuestionTitle';

export function TransactionSelect(field: FieldProps) {
  const { question, initialValue, onOptionSelected, additionalData, testId } = field;
  const {
    transactions = [],
    onListEndReached,
    isFetchingTransactions,
    retry,
  } = additionalData ?? {};
  const pick = (row: DisputableTransaction) =>
    onOptionSelected({
      questionId: question.id,
      answer: {
        ...question.answers[0],
        transaction_id: row.trn_id,
        marqeta_token: row.marqetaToken,
        dispute_amount: row.amount,
        trn_creation_date: row.date,
      },
    });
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

import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Text } from 'vantu-ui/atoms/Text';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import type { DisputeFieldType } from '@/domain/disputes/endpoints';
import { toPicks } from '../form/answers';
import { ChoiceCard, type FieldProps } from './ChoiceCard';
import { PocketSelect } from './PocketSelect';
import { TransactionSelect } from './TransactionSelect';

/** The field through which a question is answered. */
export function SelectionComponent({
  fieldType,
  ...field
}: FieldProps & { fieldType: DisputeFieldType }) {
  switch (fieldType) {
    case 'radio-button':
      return <SingleSelect {...field} />;
    case 'multi-select':
      return <MultiSelect {...field} />;
    case 'pocket-select':
      return <PocketSelect {...field} />;
    case 'transaction-select':
      return <TransactionSelect {...field} />;
    default:
      return null;
  }
}

const SingleSelect = (field: FieldProps) => (
  <ChoiceCard role="radiogroup" question={field.question} testId={field.testId}>
    <OptionRows
      {...field}
      rowRole="radio"
      toAnalytics={(answer) => ['DisputeTransactionFormSingleSelectItem', { answer }]}
    />
  </ChoiceCard>
);

const MultiSelect = (field: FieldProps) => (
  <ChoiceCard role="group" question={field.question} testId={field.testId}>
    <OptionRows
      {...field}
      rowRole="checkbox"
      toAnalytics={(item) => ['DisputeTransactionFormMultiSelectItem', { item }]}
    />
  </ChoiceCard>
);

type OptionRowsProps = FieldProps & {
  rowRole: 'radio' | 'checkbox';
  toAnalytics: (text: string) => AnalyticsPair;
};

/** One row for each answer that the question offers. */
function OptionRows(props: OptionRowsProps) {
  const { question, initialValue, onOptionSelected, rowRole, toAnalytics, testId } = props;
  const { answers = [] } = question;
  const picks = toPicks(initialValue);
  return answers.map((answer, index) => (
    <RightCheckmarkCell
      key={answer.id}
      accessibilityRole={rowRole}
      LeftColumnPrimary={<Text variant="title-s-medium">{answer.answer}</Text>}
      selected={picks.some(({ id }) => id === answer.id)}
      onChange={() => onOptionSelected({ questionId: question.id, answer })}
      borderBottom={index < answers.length - 1}
      analytics={toAnalytics(answer.answer)}
      testID={`${testId}-option-${answer.id}`}
    />
  ));
}

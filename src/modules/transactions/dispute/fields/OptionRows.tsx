import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Text } from 'vantu-ui/atoms/Text';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/RightCheckmarkCell';
import { toPicks } from '../form/answers';
import type { FieldProps } from './FieldProps';

type OptionRowsProps = FieldProps & {
  rowRole: 'radio' | 'checkbox';
  toAnalytics: (text: string) => AnalyticsPair;
};

/** One row for each answer that the question offers. */
export function OptionRows(props: OptionRowsProps) {
  const { question, initialValue, onOptionSelected, rowRole, toAnalytics, testId } = props;
  const picks = toPicks(initialValue);
  return question.answers.map((answer, index) => (
    <RightCheckmarkCell
      key={answer.id}
      accessibilityRole={rowRole}
      LeftColumnPrimary={<Text variant="title-s-medium">{answer.answer}</Text>}
      selected={picks.some(({ id }) => id === answer.id)}
      onChange={() => onOptionSelected({ questionId: question.id, answer })}
      borderBottom={index < question.answers.length - 1}
      analytics={toAnalytics(answer.answer)}
      testID={`${testId}-option-${answer.id}`}
    />
  ));
}

import { ChoiceCard } from './ChoiceCard';
import type { FieldProps } from './FieldProps';
import { OptionRows } from './OptionRows';

export const SingleSelect = (field: FieldProps) => (
  <ChoiceCard role="radiogroup" question={field.question} testId={field.testId}>
    <OptionRows
      {...field}
      rowRole="radio"
      toAnalytics={(answer) => ['DisputeTransactionFormSingleSelectItem', { answer }]}
    />
  </ChoiceCard>
);

import { ChoiceCard } from './ChoiceCard';
import type { FieldProps } from './FieldProps';
import { OptionRows } from './OptionRows';

export const MultiSelect = (field: FieldProps) => (
  <ChoiceCard role="group" question={field.question} testId={field.testId}>
    <OptionRows
      {...field}
      rowRole="checkbox"
      toAnalytics={(item) => ['DisputeTransactionFormMultiSelectItem', { item }]}
    />
  </ChoiceCard>
);

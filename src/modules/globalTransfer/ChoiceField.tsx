import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { ChoiceInput } from '@/components/choices/ChoiceInput';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { EnumerationItem } from '@/domain/globalTransfer/endpoints';
import './strings';

interface ChoiceFieldProps {
  label: string;
  options: EnumerationItem[];
  value?: string;
  onChoose: (value: string) => void;
  sheetAnalytics: AnalyticsPair;
  analyticsOf: (option: EnumerationItem) => AnalyticsPair;
  testID: string;
}

/** A question of the provider with its answers. */
export const ChoiceField = (props: ChoiceFieldProps) => (
  <ChoiceInput
    label={props.label}
    placeholder={templateTs1('globalTransferAccountDepositSelectInputLabel')}
    options={props.options.map((option) => ({
      key: option.value,
      value: option.value,
      label: option.description,
      analytics: props.analyticsOf(option),
    }))}
    selectedKey={props.value}
    onChoose={props.onChoose}
    analytics={props.sheetAnalytics}
    testID={props.testID}
  />
);

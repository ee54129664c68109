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
  optionAnalytics: string;
  testID: string;
}

/** A question of the provider with its answers. */
export const ChoiceField = (props: ChoiceFieldProps) => (
  <ChoiceInput
    label={props.label}
    placeholder={templateTs1('globalTransferAccountDepositSelectInputLabel')}
    options={props.options.map(({ value, description }) => ({
      key: value,
      value,
      label: description,
      analytics: [props.optionAnalytics, { label: props.label }],
    }))}
    selectedKey={props.value}
    onChoose={props.onChoose}
    analytics={props.sheetAnalytics}
    testID={props.testID}
  />
);

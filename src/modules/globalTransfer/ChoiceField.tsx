import { Keyboard } from 'react-native';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { EnumerationItem } from '@/domain/globalTransfer/endpoints';
import { OptionSheet } from './OptionSheet';
import './strings';

interface ChoiceFieldProps {
  label: string;
  options: EnumerationItem[];
  value?: string;
  onChoose: (value: string) => void;
  sheetAnalytics: AnalyticsPair;
  optionAnalytics: string;
  /** Of the field, and with "-sheet" of what it opens. */
  testID: string;
}

/** A question with answers to choose from. */
export function ChoiceField(props: ChoiceFieldProps) {
  const { label, options, value, onChoose, testID } = props;
  const { actionSheetRef, openSheet } = useSheet();
  const chosen = options.find((option) => option.value === value);
  return (
    <>
      <TextInput
        label={label}
        value={chosen?.description ?? ''}
        placeholder={templateTs1('globalTransferAccountDepositSelectInputLabel')}
        rightNode="ChevronDown"
        onPress={() => {
          Keyboard.dismiss();
          openSheet();
        }}
        dangerouslyHideTooltip
        product="Cash"
        testID={testID}
      />
      <OptionSheet
        title={label}
        options={options.map((option) => ({
          key: option.value,
          value: option.value,
          label: option.description,
          analytics: [props.optionAnalytics, { label }],
        }))}
        selectedKey={value}
        onChoose={onChoose}
        actionSheetRef={actionSheetRef}
        analytics={props.sheetAnalytics}
        testID={`${testID}-sheet`}
      />
    </>
  );
}

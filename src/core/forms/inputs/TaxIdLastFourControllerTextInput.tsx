import type { FieldValues } from 'react-hook-form';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { templateTs1 } from '@/core/strings/templateTs1';
import { formatWithMask, TAX_ID_LAST_FOUR_MASK } from './masks';
import { type BoundInputProps, useBoundInput } from './useBoundInput';
import './strings';

export function TaxIdLastFourControllerTextInput<Form extends FieldValues>(
  props: BoundInputProps<Form>,
) {
  const { input, rest } = useBoundInput(props);
  return <TaxIdLastFourInput {...input} {...rest} />;
}

export const TaxIdLastFourInput = ({ value = '', label, ...props }: TextInputProps) => (
  <TextInput
    {...props}
    label={label ?? templateTs1('taxIdLastFourInputLabelDefault')}
    value={formatWithMask(value, TAX_ID_LAST_FOUR_MASK).formatted}
    keyboardType="number-pad"
    autoCorrect={false}
    maxLength={TAX_ID_LAST_FOUR_MASK.length}
  />
);

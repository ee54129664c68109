import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { formatWithMask } from '@/core/forms/patterns/formatWithMask';
import { TAX_ID_LAST_FOUR_MASK } from '@/core/forms/patterns/masks';
import { templateTs1 } from '@/core/strings/templateTs1';
import './identityStrings';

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

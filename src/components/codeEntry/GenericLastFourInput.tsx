import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { formatWithMask, GENERIC_LAST_FOUR_MASK } from '@/core/forms/inputs/masks';

/** The last four digits of a number that the customer has. */
export const GenericLastFourInput = ({ value = '', label = '', ...props }: TextInputProps) => (
  <TextInput
    secureTextEntry
    {...props}
    label={label}
    value={formatWithMask(value, GENERIC_LAST_FOUR_MASK).formatted}
    keyboardType="number-pad"
    autoCorrect={false}
    maxLength={GENERIC_LAST_FOUR_MASK.length}
  />
);

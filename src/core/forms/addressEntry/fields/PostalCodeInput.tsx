import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { FormattedTextInput } from '@/core/forms/inputs/identity/FormattedTextInput';
import { formatWithMask } from '@/core/forms/patterns/formatWithMask';
import { POSTAL_CODE_MASK } from '@/core/forms/patterns/masks';

interface PostalCodeInputProps extends TextInputProps {
  /** Writes the field "postalCode" of a form. */
  setValue?: (field: 'postalCode', value: string) => void;
}

/** The mask puts a dash before the last four digits; without them it has no place. */
const format = (text: string, length?: number) =>
  formatWithMask(text.replace(/\D+$/, ''), POSTAL_CODE_MASK).formatted.slice(0, length);

/** A postal code of five digits or nine, as far as `maxLength` lets it. */
export const PostalCodeInput = ({ setValue, onChangeText, ...props }: PostalCodeInputProps) => (
  <FormattedTextInput
    keyboardType="number-pad"
    autoCapitalize="none"
    autoCorrect={false}
    {...props}
    format={(text) => format(text, props.maxLength)}
    onChangeText={(text) => {
      setValue?.('postalCode', text);
      onChangeText?.(text);
    }}
  />
);

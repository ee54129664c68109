import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { FormattedTextInput } from './FormattedTextInput';
import { formatTypedPhoneNumber } from './formatTypedPhoneNumber';

export const PhoneNumberInput = (props: TextInputProps) => (
  <FormattedTextInput
    {...props}
    format={formatTypedPhoneNumber}
    keyboardType="number-pad"
    autoComplete="tel"
    textContentType="telephoneNumber"
    autoCorrect={false}
  />
);

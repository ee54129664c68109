import { PLAIN_DOLLARS, takeTypedAmount } from 'vantu-ui/molecules/currency/typedAmount';
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { FormattedTextInput } from './FormattedTextInput';

/** Takes dollars and cents. Its text stays as people write it, and `readTypedAmount` has the amount. */
export const AmountTextInput = (props: TextInputProps) => (
  <FormattedTextInput
    {...props}
    format={(text, before) => takeTypedAmount(text, before, PLAIN_DOLLARS)}
    keyboardType="decimal-pad"
    autoComplete="off"
    autoFocusWithDelay
  />
);

import type { FieldValues } from 'react-hook-form';
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { cleanPhoneNumber, hasForeignCountryCode } from '@/core/format/phone';
import { templateTs1 } from '@/core/strings/templateTs1';
import { FormattedTextInput } from './FormattedTextInput';
import { formatWithMask, US_PHONE_MASK } from './masks';
import { type BoundInputProps, useBoundInput } from './useBoundInput';
import './strings';

type Props<Form extends FieldValues> = BoundInputProps<Form> & {
  errorMessage?: string;
  /** Says nothing while there is no error. */
  noTooltip?: boolean;
};

export function PhoneNumberControllerTextInput<Form extends FieldValues>(props: Props<Form>) {
  const { errorMessage, noTooltip, onChangeText, ...bound } = props;
  const { input, rest, fieldState } = useBoundInput(bound);
  const hint = noTooltip ? undefined : templateTs1('passwordlessCodeHelperText');
  return (
    <PhoneNumberInput
      {...input}
      isError={Boolean(errorMessage || fieldState.error)}
      tooltip={errorMessage || fieldState.error?.message || hint}
      {...rest}
      // A caller who handles changes does so in the form's place.
      onChangeText={onChangeText ?? input.onChangeText}
    />
  );
}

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

const DIGITS = 10;

/** (NNN) NNN-NNNN, also from a number that was filled in or pasted with the country code. */
export function formatTypedPhoneNumber(text: string, before = ''): string {
  // Cut down to ten digits, a foreign number would be a stranger's.
  if (hasForeignCountryCode(text)) return text;
  const digits = cleanPhoneNumber(text);
  const hasCountryCode = digits.length === DIGITS + 1 && digits.startsWith('1');
  // One more digit in the middle would push out the last one.
  const isFull = before.length === US_PHONE_MASK.length;
  if (isFull && !hasCountryCode && digits.length > DIGITS) return before;
  return formatWithMask(hasCountryCode ? digits.slice(1) : text, US_PHONE_MASK).formatted;
}

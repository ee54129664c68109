import type { FieldValues } from 'react-hook-form';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PhoneNumberInput } from './PhoneNumberInput';
import { type BoundInputProps, useBoundInput } from './useBoundInput';
import './identityStrings';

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

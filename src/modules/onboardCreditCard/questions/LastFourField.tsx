/*
 * Binds the last-four input to a form by looking up the named field's error and turning it into
 * the error mark and the tooltip. An error with no message, or with an empty one, gets the general
 * text instead.
 */
import { type FieldValues, useController } from 'react-hook-form';
import { TaxIdLastFourControllerTextInput } from '@/core/forms/inputs/TaxIdLastFourControllerTextInput';
import type { BoundInputProps } from '@/core/forms/inputs/useBoundInput';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Asks for the end of a tax id that is known. */
export function LastFourField<Form extends FieldValues>(props: BoundInputProps<Form>) {
  const { control, name, testID } = props;
  const { error } = useController({ control, name }).fieldState;
  return (
    <TaxIdLastFourControllerTextInput
      {...props}
      label={templateTs1('creditCardOnboardingLastFourLabel')}
      isError={error !== undefined}
      tooltip={error && (error.message || templateTs1('creditCardOnboardingLastFourError'))}
      product="CreditCard"
      testID={`${testID}-last-four`}
    />
  );
}

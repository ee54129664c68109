/*
 * Connects the address search to the form's `addressLine1`. Typed text goes into that field as it
 * changes, while a picked address goes to `onContinue`. Whoever chooses to enter the address by
 * hand is moved on to the second line.
 */
import { useController } from 'react-hook-form';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type AddressFieldsProps, messageOf, shownError } from '../fields/addressFieldProps';
import { AddressSearchForm } from '../search/AddressSearchForm';
import type { AddressSearchFormProps } from '../search/addressSearchFormProps';

interface AddressSearchInputProps
  extends Pick<AddressFieldsProps, 'altErrorMessages' | 'form' | 'isLoading' | 'product'>,
    Pick<AddressSearchFormProps, 'allowsEnterAddressManually' | 'autoFocus' | 'logger' | 'testID'> {
  /** Given a picked address in place of the form. */
  onContinue?: AddressSearchFormProps['onContinue'];
}

/** The first line of an address form: a suggestion fills in the other fields too. */
export function AddressSearchInput(props: AddressSearchInputProps) {
  // By default a picked address goes to `form.replace`. A caller's own `onContinue` takes its
  // place, so the form is then not filled from here, though typed text still reaches
  // `addressLine1`.
  const { form, altErrorMessages, isLoading, onContinue = form.replace, ...search } = props;
  const { field, fieldState } = useController({ control: form.control, name: 'addressLine1' });
  return (
    <AddressSearchForm
      {...search}
      label={templateTs1('addressFormLine1Placeholder')}
      initialFormState={field.value}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
      editable={!isLoading && !form.formState.isSubmitting}
      errorText={messageOf(shownError(fieldState), altErrorMessages?.addressLine1)}
      dangerouslyHideTooltip
      onContinue={onContinue}
      onEnterManually={() => form.setFocus('addressLine2')}
    />
  );
}

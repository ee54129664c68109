/*
 * Binds one text field of the address to the form and returns the props for its input. Text is
 * trimmed by `inlineTrimming` both when shown and when written.
 */
import { useController } from 'react-hook-form';
import { inlineTrimming } from '@/core/format/text';
import type { AddressFormSchema } from '@/core/forms/address/types';
import { type AddressFieldsProps, messageOf, shownError } from './addressFieldProps';

/** What the text fields of an address share, ready for a text input. */
export function useAddressField(
  name: Exclude<keyof AddressFormSchema, 'state'>,
  { form, altErrorMessages, isLoading, product }: AddressFieldsProps,
  isForcedError = false,
) {
  const { field, fieldState } = useController({ control: form.control, name });
  const { isSubmitting } = form.formState;
  const error = shownError(fieldState);
  const value = inlineTrimming(field.value);
  // A forced error without an alternative text or an error in the form gives no message: the field
  // is marked wrong, but its tooltip stays hidden.
  const tooltip = messageOf(error, altErrorMessages?.[name], isForcedError);
  return {
    ref: field.ref,
    value,
    placeholder: value,
    onBlur: field.onBlur,
    onChangeText: (text: string) => field.onChange(inlineTrimming(text)),
    // Goes back to the value in `form.initialAddress` instead of always emptying the field.
    onClearPress: () => field.onChange(form.initialAddress[name]),
    isError: isForcedError || error !== undefined,
    tooltip,
    dangerouslyHideTooltip: !tooltip,
    editable: !isLoading && !isSubmitting,
    product,
  };
}

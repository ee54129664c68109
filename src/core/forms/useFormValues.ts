import { type FieldValues, useFormContext, useWatch } from 'react-hook-form';

/** The host form's values as they are now, those of fields that aren't shown included. */
export function useFormValues<Form extends FieldValues>(): Form {
  // The compiler would keep what `getValues` gave first.
  'use no memo';
  const { control, getValues } = useFormContext<Form>();
  return { ...useWatch({ control }), ...getValues() };
}

import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';

/** An input of a form: it holds the field `name`; other props go to the text input. */
export type BoundInputProps<Form extends FieldValues> = Omit<TextInputProps, 'value'> & {
  control: Control<Form>;
  name: FieldPath<Form>;
};

/** Binds a text input to its field. The caller hears of a change before the form does. */
export function useBoundInput<Form extends FieldValues>({
  control,
  name,
  onChangeText,
  ...rest
}: BoundInputProps<Form>) {
  const { field, fieldState } = useController({ control, name });
  const value: string = field.value ?? '';
  const input = {
    ref: field.ref,
    value,
    onBlur: field.onBlur,
    onChangeText: (text: string) => {
      onChangeText?.(text);
      field.onChange(text);
    },
  };
  return { input, rest, fieldState, setValue: field.onChange };
}

import type { FieldValues } from 'react-hook-form';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { inlineTrimming } from '@/core/format/text';
import { type BoundInputProps, useBoundInput } from './useBoundInput';

/** A line of text that is bound to its field; it shows no more blanks than one at a time. */
export function TextInputController<Form extends FieldValues>(props: BoundInputProps<Form>) {
  const { input, rest, fieldState } = useBoundInput(props);
  return (
    <TextInput
      {...input}
      value={inlineTrimming(input.value)}
      isError={Boolean(fieldState.error)}
      tooltip={fieldState.error?.message}
      autoCorrect={false}
      {...rest}
    />
  );
}

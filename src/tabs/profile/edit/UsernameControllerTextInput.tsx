import type { FieldValues } from 'react-hook-form';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { inlineTrimming } from '@/core/format/text';
import { type BoundInputProps, useBoundInput } from '@/core/forms/inputs/identity/useBoundInput';
import { USERNAME_MAX_LENGTH } from './usernameSchema';

type Props<Form extends FieldValues> = BoundInputProps<Form> & { errorMessage?: string };

export function UsernameControllerTextInput<Form extends FieldValues>(props: Props<Form>) {
  const { errorMessage, autoCapitalize = 'none', ...bound } = props;
  const { input, rest, fieldState } = useBoundInput(bound);
  return (
    <TextInput
      {...input}
      value={inlineTrimming(input.value)}
      isError={Boolean(errorMessage || fieldState.error)}
      tooltip={errorMessage || fieldState.error?.message}
      leadingText="@"
      rightNode="CharacterCounter"
      maxLength={USERNAME_MAX_LENGTH}
      keyboardType="default"
      autoComplete="name-given"
      textContentType="givenName"
      autoCorrect={false}
      autoCapitalize={autoCapitalize}
      {...rest}
    />
  );
}

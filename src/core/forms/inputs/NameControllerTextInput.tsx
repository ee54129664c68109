import type { FieldValues } from 'react-hook-form';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { inlineTrimming } from '@/core/format/text';
import { isWeb } from '@/platform/os';
import { type BoundInputProps, useBoundInput } from './useBoundInput';

type NameInputProps<Form extends FieldValues> = BoundInputProps<Form> & {
  errorMessage?: string;
};

const MAX_LENGTH = 120;

/** What the inputs of both names share. */
export function NameControllerTextInput<Form extends FieldValues>(props: NameInputProps<Form>) {
  const { errorMessage, ...bound } = props;
  const { input, rest, fieldState } = useBoundInput(bound);
  return (
    <TextInput
      {...input}
      value={inlineTrimming(input.value)}
      isError={Boolean(errorMessage || fieldState.error)}
      tooltip={errorMessage || fieldState.error?.message}
      textTransform={isWeb() ? 'capitalize' : undefined}
      autoCapitalize="none"
      autoCorrect={false}
      maxLength={MAX_LENGTH}
      {...rest}
    />
  );
}

export const FirstNameControllerTextInput = <Form extends FieldValues>(
  props: NameInputProps<Form>,
) => <NameControllerTextInput autoComplete="name-given" textContentType="givenName" {...props} />;

export const LastNameControllerTextInput = <Form extends FieldValues>(
  props: NameInputProps<Form>,
) => <NameControllerTextInput autoComplete="name-family" textContentType="familyName" {...props} />;

import type { FieldValues } from 'react-hook-form';
import { isWeb } from '@/platform/os';
import { TextInputController } from './TextInputController';
import type { BoundInputProps } from './useBoundInput';

type NameInputProps<Form extends FieldValues> = BoundInputProps<Form> & {
  errorMessage?: string;
};

const MAX_LENGTH = 120;

/** What the inputs of both names share. */
export const NameControllerTextInput = <Form extends FieldValues>({
  errorMessage,
  ...props
}: NameInputProps<Form>) => (
  <TextInputController
    textTransform={isWeb() ? 'capitalize' : undefined}
    autoCapitalize="none"
    maxLength={MAX_LENGTH}
    {...(errorMessage && { isError: true, tooltip: errorMessage })}
    {...props}
  />
);

export const FirstNameControllerTextInput = <Form extends FieldValues>(
  props: NameInputProps<Form>,
) => <NameControllerTextInput autoComplete="name-given" textContentType="givenName" {...props} />;

export const LastNameControllerTextInput = <Form extends FieldValues>(
  props: NameInputProps<Form>,
) => <NameControllerTextInput autoComplete="name-family" textContentType="familyName" {...props} />;

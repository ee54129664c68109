import type { FieldValues } from 'react-hook-form';
import { NameControllerTextInput, type NameInputProps } from './NameControllerTextInput';

export const FirstNameControllerTextInput = <Form extends FieldValues>(
  props: NameInputProps<Form>,
) => <NameControllerTextInput autoComplete="name-given" textContentType="givenName" {...props} />;

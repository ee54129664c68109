import type { FieldValues } from 'react-hook-form';
import { NameControllerTextInput, type NameInputProps } from './NameControllerTextInput';

export const LastNameControllerTextInput = <Form extends FieldValues>(
  props: NameInputProps<Form>,
) => <NameControllerTextInput autoComplete="name-family" textContentType="familyName" {...props} />;

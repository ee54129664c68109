import type { FieldValues } from 'react-hook-form';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { templateTs1 } from '@/core/strings/templateTs1';
import { MAX_LENGTH_ACCOUNT_NUMBER, MAX_LENGTH_ROUTING_NUMBER } from '../schemas/codeSchemas';
import { type BoundInputProps, useBoundInput } from './useBoundInput';
import './strings';

export function AccountNumberControllerTextInput<Form extends FieldValues>(
  props: BoundInputProps<Form>,
) {
  const { input, rest, fieldState } = useBoundInput(props);
  return (
    <TextInput
      {...input}
      label={templateTs1('accountNumberPlaceholder')}
      isError={Boolean(fieldState.error)}
      keyboardType="numeric"
      maxLength={MAX_LENGTH_ACCOUNT_NUMBER}
      {...rest}
      testID={`${props.testID}-account-number-input`}
    />
  );
}

export function RoutingNumberControllerTextInput<Form extends FieldValues>(
  props: BoundInputProps<Form>,
) {
  const { input, rest, fieldState } = useBoundInput(props);
  return (
    <TextInput
      {...input}
      label={templateTs1('routingNumberPlaceholder')}
      isError={Boolean(fieldState.error)}
      keyboardType="numeric"
      maxLength={MAX_LENGTH_ROUTING_NUMBER}
      {...rest}
      testID={`${props.testID}-routing-number-input`}
    />
  );
}

import type { FieldValues } from 'react-hook-form';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { baseLogger } from '@/core/logger/baseLogger';
import { getTopLevelDomainFromEmail } from '../schemas/emailDomains';
import { type BoundInputProps, useBoundInput } from './useBoundInput';
import './strings';

type Props<Form extends FieldValues> = BoundInputProps<Form> & { loggerNamespace: string };

const MAX_LENGTH = 120;

export function EmailControllerTextInput<Form extends FieldValues>(props: Props<Form>) {
  const { loggerNamespace, ...bound } = props;
  const { input, rest, fieldState } = useBoundInput(bound);
  const change = (text: string) => {
    if (text && fieldState.error?.type === 'invalid-domain-error') {
      baseLogger
        .extend(loggerNamespace)
        .warn('Failed to accept invalid top level domain input value', {
          invalidTopLevelDomain: getTopLevelDomainFromEmail(text),
        });
    }
    input.onChangeText(text);
  };
  return (
    <TextInput
      {...input}
      onChangeText={change}
      keyboardType="email-address"
      autoComplete="email"
      textContentType="emailAddress"
      autoCapitalize="none"
      autoCorrect={false}
      maxLength={MAX_LENGTH}
      {...rest}
    />
  );
}

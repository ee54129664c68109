import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { signInErrorText } from '../rules/signInErrorText';
import { DigitsField } from './DigitsField';

type Props = Pick<TextInputProps, 'autoComplete' | 'secureTextEntry'> & {
  label?: string;
  length: number;
  /** Names the text for a wrong code or passcode. */
  wrongKey: string;
  /** Takes the complete entry; what it throws or returns is shown under the field. */
  onComplete: (secret: string) => Promise<string | undefined>;
};

/** A code or passcode that is sent as soon as its last digit is in. */
export function SecretEntry({ length, wrongKey, onComplete, ...field }: Props) {
  const [secret, setSecret] = useState('');
  const [error, setError] = useState<string>();
  const [isSending, setIsSending] = useState(false);

  const change = async (text: string) => {
    const digits = text.replace(/\D/g, '').slice(0, length);
    setSecret(digits);
    setError(undefined);
    if (digits.length < length) return;
    setIsSending(true);
    const failure = await onComplete(digits).catch((thrown) => signInErrorText(thrown, wrongKey));
    setIsSending(false);
    if (!failure) return;
    setSecret('');
    setError(failure);
  };

  return (
    <DigitsField
      {...field}
      editable={!isSending}
      error={error}
      value={secret}
      onChangeText={(text) => void change(text)}
    />
  );
}

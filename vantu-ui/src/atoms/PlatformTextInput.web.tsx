import { TextInput, type TextStyle } from 'react-native';
import type { PlatformTextInputProps } from './platformTextInputProps';

/** Browsers know the phone's autofill hints by other names. */
const AUTOFILL_HINTS: Record<string, PlatformTextInputProps['autoComplete']> = {
  'name-given': 'given-name',
  'name-family': 'family-name',
  'sms-otp': 'one-time-code',
};

export function PlatformTextInput(props: PlatformTextInputProps) {
  const { cursorColor, autoComplete = 'off', style, ...rest } = props;
  // The frame around the text shows the focus.
  const look = { caretColor: cursorColor, outlineStyle: 'none' } as unknown as TextStyle;
  return (
    <TextInput
      {...rest}
      autoComplete={AUTOFILL_HINTS[autoComplete] ?? autoComplete}
      style={[look, style]}
    />
  );
}

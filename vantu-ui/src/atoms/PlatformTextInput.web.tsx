import { TextInput, type TextStyle } from 'react-native';
import type { PlatformTextInputProps } from './platformTextInputProps';

/** Browsers know the phone's autofill hints by other names. */
const AUTOFILL_HINTS: Record<string, string> = {
  'birthdate-full': 'bday',
  'name-given': 'given-name',
  'name-family': 'family-name',
  'postal-address-locality': 'address-level2',
  'sms-otp': 'one-time-code',
};

export function PlatformTextInput(props: PlatformTextInputProps) {
  const { cursorColor, autoComplete = 'off', style, ...rest } = props;
  // The frame around the text shows the focus.
  const look = { caretColor: cursorColor, outlineStyle: 'none' } as unknown as TextStyle;
  const hint = AUTOFILL_HINTS[autoComplete] ?? autoComplete;
  return (
    <TextInput
      rows={1}
      blurOnSubmit={hasScreenKeyboard() && !rest.multiline}
      {...rest}
      autoComplete={hint as typeof autoComplete}
      style={[look, rest.multiline && GROWING, style]}
    />
  );
}

/** Enter leaves the focus where it is, as the page may stay, except where the keyboard would cover what was found. */
export const hasScreenKeyboard = () =>
  typeof window.matchMedia === 'function' && window.matchMedia('(pointer: coarse)').matches;

/** On phones, a field of several lines is as high as its text by itself. */
const GROWING = { fieldSizing: 'content', resize: 'none' } as TextStyle;

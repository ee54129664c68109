import type { TextInputInstance } from 'react-native';

/** Replaces the text of an input that nobody else controls. */
export const writeText = (input: TextInputInstance | null, text: string) =>
  input?.setNativeProps({ text });

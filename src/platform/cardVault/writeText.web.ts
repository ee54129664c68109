import type { TextInputInstance } from 'react-native';

/** Replaces the text of an input that nobody else controls; the caret stays by its digit. */
export function writeText(field: TextInputInstance | null, text: string) {
  const input = field as unknown as HTMLInputElement | null;
  if (!input || input.value === text) return;
  const digitsAfter = countDigits(input.value.slice(input.selectionEnd ?? undefined));
  input.value = text;
  let caret = text.length;
  while (caret > 0 && countDigits(text.slice(caret)) < digitsAfter) caret -= 1;
  if (document.activeElement === input) input.setSelectionRange(caret, caret);
}

const countDigits = (text: string) => text.replace(/\D/g, '').length;

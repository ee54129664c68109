import type { TextInputChangeEvent } from 'react-native';

/** A browser puts the caret at the end of a text that is shaped anew: this one stays by its digit. */
export const useKeptCaret = () => ({ onChange: keepCaret });

function keepCaret({ target, nativeEvent }: TextInputChangeEvent) {
  const input = target as unknown as HTMLInputElement;
  const { inputType } = nativeEvent as unknown as InputEvent;
  const typed = input.value;
  const caret = input.selectionEnd ?? typed.length;
  // By then the field has its text, also where that is the same again, as after deleting a dash.
  queueMicrotask(() => {
    const staysBefore = inputType !== 'deleteContentForward';
    const next = findCaret({ typed, caret, shaped: input.value, staysBefore });
    input.setSelectionRange(next, next);
  });
}

interface Edit {
  typed: string;
  caret: number;
  shaped: string;
  /** The key that deletes backwards goes on before a dash that it has met, the other one behind it. */
  staysBefore: boolean;
}

const countDigits = (text: string) => text.replace(/[^\d•]/g, '').length;

function findCaret({ typed, caret, shaped, staysBefore }: Edit): number {
  if (staysBefore && shaped.startsWith(typed.slice(0, caret))) return caret;
  const digitsAfter = countDigits(typed.slice(caret));
  let next = shaped.length;
  while (next > 0 && countDigits(shaped.slice(next)) < digitsAfter) next -= 1;
  return next;
}

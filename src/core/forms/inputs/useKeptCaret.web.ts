import type { TextInputChangeEvent } from 'react-native';

/** A browser puts the caret at the end of a text that is shaped anew: this one stays where it is typed. */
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

/** Blanks and dashes come and go between them. */
const countLettersAndDigits = (text: string) => text.replace(/[^\p{L}\d•]/gu, '').length;

function findCaret({ typed, caret, shaped, staysBefore }: Edit): number {
  if (staysBefore && shaped.startsWith(typed.slice(0, caret))) return caret;
  const after = countLettersAndDigits(typed.slice(caret));
  let next = shaped.length;
  while (next > 0 && countLettersAndDigits(shaped.slice(next)) < after) next -= 1;
  return next;
}

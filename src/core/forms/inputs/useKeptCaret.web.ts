import { useLayoutEffect, useRef } from 'react';
import type { TextInputChangeEvent } from 'react-native';

const DIGIT = /[\d•]/;

/** A browser puts the caret at the end of a text that is shaped anew: this one stays by its digit. */
export function useKeptCaret() {
  const edit = useRef<{ input: HTMLInputElement; digitsAfter: number }>(undefined);
  useLayoutEffect(() => {
    if (!edit.current) return;
    const { input, digitsAfter } = edit.current;
    edit.current = undefined;
    let caret = input.value.length;
    for (let left = digitsAfter; left > 0 && caret > 0; caret -= 1) {
      if (DIGIT.test(input.value.charAt(caret - 1))) left -= 1;
    }
    input.setSelectionRange(caret, caret);
  });
  const onChange = (event: TextInputChangeEvent) => {
    const input = event.target as unknown as HTMLInputElement;
    const after = input.value.slice(input.selectionEnd ?? undefined);
    edit.current = { input, digitsAfter: [...after].filter((sign) => DIGIT.test(sign)).length };
  };
  return { onChange };
}

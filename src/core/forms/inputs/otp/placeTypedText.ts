interface TypedText {
  text: string;
  /** The box whose text changed. */
  index: number;
  /** The box that has the focus, or is about to get it. */
  focusedIndex: number;
  passcodeArray: readonly string[];
}

/** Which box a changed text is written from. */
export function placeTypedText({ text, index, focusedIndex, passcodeArray }: TypedText) {
  // A whole code that is pasted or filled in replaces whatever was typed of it.
  if (text.replace(/[^0-9]/g, '').length === passcodeArray.length) return { text, index: 0 };
  // Quick fingers type on before the focus has moved: the new digits belong where it is going.
  const typedBefore = passcodeArray[index] ?? '';
  if (index !== focusedIndex && text.startsWith(typedBefore)) {
    return { text: text.slice(typedBefore.length), index: focusedIndex };
  }
  return { text, index };
}

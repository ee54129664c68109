/**
 * The box that typing in another one fills. The focus may come back from a dialog to where it was
 * before the boxes were emptied, and a gap in front of a digit would never make a code.
 */
export function getTypingIndex(passcodeArray: readonly string[], enteredIndex: number): number {
  if (passcodeArray[enteredIndex]) return enteredIndex;
  return Math.min(enteredIndex, passcodeArray.indexOf(''));
}

interface TypedText {
  text: string;
  /** The box whose text changed. */
  index: number;
  /** The box that is typed in by now, to which the focus may still be on its way. */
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

interface TypedPasscode {
  prevPasscodeArray: readonly string[];
  newPasscode: string;
  /** The box that was typed in. */
  index: number;
  passcodeLength: number;
}

/** Writes the digits of a typed or pasted text into the boxes, one each, from the box typed in. */
export function formatPasscode(typed: TypedPasscode) {
  const { prevPasscodeArray, newPasscode, index, passcodeLength } = typed;
  const digits = [...newPasscode.replace(/[^0-9]/g, '')];
  const fitting = digits.slice(0, passcodeLength - index);
  const newPasscodeArray = [...prevPasscodeArray];
  newPasscodeArray.splice(index, fitting.length, ...fitting);
  return { newPasscodeArray, numDigitsAdded: digits.length };
}

interface Step {
  numDigitsAdded: number;
  index: number;
  passcodeLength: number;
}

export const getNextIndex = ({ numDigitsAdded, index, passcodeLength }: Step) =>
  Math.min(index + numDigitsAdded, passcodeLength - 1);

/** Empties the box, or the one before it when it is empty already. */
export function handleBackspace(passcodeArray: readonly string[], index: number) {
  const shouldFocus = !passcodeArray[index] && index > 0;
  const newFocusIndex = shouldFocus ? index - 1 : index;
  return {
    newPasscode: passcodeArray.map((digit, box) => (box === newFocusIndex ? '' : digit)),
    newFocusIndex,
    shouldFocus,
  };
}

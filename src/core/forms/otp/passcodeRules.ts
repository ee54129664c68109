/**
 * The box that typing in another one fills. The focus may come back from a dialog to where it was
 * before the boxes were emptied, and a gap in front of a digit would never make a code.
 */
export function getTypingIndex(passcodeArray: readonly string[], enteredIndex: number): number {
  if (passcodeArray[enteredIndex]) return enteredIndex;
  return Math.min(enteredIndex, passcodeArray.indexOf(''));
}

interface ChangedText {
  text: string;
  /** What the box may have held until then. */
  before: readonly string[];
  passcodeLength: number;
}

/** What is new of a box's text: nothing where some of it was deleted. */
export function findTyped({ text, before, passcodeLength }: ChangedText): string | undefined {
  const additions = before
    .filter((old) => old.length < text.length && text.startsWith(old))
    .map((old) => text.slice(old.length));
  if (!additions.length && before.some((old) => old.startsWith(text))) return undefined;
  // Keys come one by one. More at once was pasted or filled in, and a whole code replaces whatever was typed of it.
  const key = additions.find(({ length }) => length === 1);
  if (key) return key;
  return countDigits(text) === passcodeLength ? text : (additions.at(-1) ?? text);
}

export const countDigits = (text: string): number => text.replace(/[^0-9]/g, '').length;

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

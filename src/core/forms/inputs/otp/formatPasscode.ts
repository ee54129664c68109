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

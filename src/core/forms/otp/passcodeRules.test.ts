import { findTyped, formatPasscode, getNextIndex, handleBackspace } from './passcodeRules';

const boxes = (text: string) => [...text].map((digit) => digit.trim());

test.each([
  ['a code with other signs in it', '      ', '12 3-456', 0, '123456', 5],
  ['more digits than there is room for', '12  ', '345678', 2, '1234', 3],
  ['one digit among others', '1 34', '2', 1, '1234', 2],
  ['no digit', '12  ', 'x', 1, '12  ', 1],
])('%s', (_, before, newPasscode, index, after, nextIndex) => {
  const passcodeLength = before.length;
  const { newPasscodeArray, numDigitsAdded } = formatPasscode({
    prevPasscodeArray: boxes(before),
    newPasscode,
    index,
    passcodeLength,
  });
  expect(newPasscodeArray).toEqual(boxes(after));
  expect(getNextIndex({ numDigitsAdded, index, passcodeLength })).toBe(nextIndex);
});

test.each([
  ['the box itself', '1234', 3, '123 ', 3, false],
  ['the box before an empty one', '12  ', 2, '1   ', 1, true],
  ['nothing before the first box', ' 2  ', 0, ' 2  ', 0, false],
])('backspace empties %s', (_, before, index, after, newFocusIndex, shouldFocus) => {
  const newPasscode = boxes(after);
  expect(handleBackspace(boxes(before), index)).toEqual({
    newPasscode,
    newFocusIndex,
    shouldFocus,
  });
});

test.each([
  ['behind what the box had told', '123', ['12', '1'], '3'],
  ['behind the one digit that it was given back', '13', ['12', '1'], '3'],
  ['in place of its digit', '2', ['1'], '2'],
  ['as a whole code, behind a digit', '1234', ['1'], '1234'],
  ['as a pasted part, once the box is empty again', '123', ['1', ''], '123'],
  ['as nothing, since a digit is gone', '1', ['12', '1'], undefined],
])('a text is typed %s', (_, text, before, typed) => {
  expect(findTyped({ text, before, passcodeLength: 4 })).toBe(typed);
});

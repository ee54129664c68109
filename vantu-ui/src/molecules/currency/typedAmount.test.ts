import {
  type AmountFormat,
  readTypedAmount,
  showTypedAmount,
  takeTypedAmount,
  typeValue,
} from './typedAmount';

const dollars = { prefix: '$', suffix: '', delimiter: ',', separator: '.', precision: 2 };
const euros = { ...dollars, prefix: '', suffix: ' €', delimiter: '.', separator: ',' };

const paste = (text: string, format: AmountFormat) => takeTypedAmount(text, '', format);
const typeKeys = (text: string, format: AmountFormat) =>
  [...text].reduce((typed, key) => takeTypedAmount(typed + key, typed, format), '');

test.each([
  ['1,000', dollars, '$1,000', 1000],
  ['12,50', dollars, '$12.50', 12.5],
  ['5,', dollars, '$5.', 5],
  ['1,00', dollars, '$1.00', 1],
  ['1,250,000', dollars, '$1,250,000', 1_250_000],
  ['1,250.75', dollars, '$1,250.75', 1250.75],
  ['1,250,75', dollars, '$1,250.75', 1250.75],
  ['1234,50', dollars, '$1,234.50', 1234.5],
  ['1234.5', dollars, '$1,234.5', 1234.5],
  // One key too many makes no thousands of cents.
  ['12.500', dollars, '$12.50', 12.5],
  ['1234,500', dollars, '$1,234.50', 1234.5],
  ['0,500', dollars, '$0.50', 0.5],
  ['12,50.', dollars, '$12.50', 12.5],
  ['12.50,', dollars, '$12.50', 12.5],
  // Somebody goes on behind what reads as a thousand.
  ['1,0000', dollars, '$10,000', 10_000],
  ['.5', dollars, '$0.5', 0.5],
  [',5', dollars, '$0.5', 0.5],
  ['007', dollars, '$7', 7],
  ['', dollars, '', 0],
  ['1.000', euros, '1.000 €', 1000],
  ['1234,5', euros, '1.234,5 €', 1234.5],
  ['12.5', euros, '12,5 €', 12.5],
  ['45000.50', { ...dollars, precision: 0 }, '$45,000', 45_000],
  ['45000,50', { ...dollars, precision: 0 }, '$45,000', 45_000],
  ['45,000', { ...dollars, precision: 0 }, '$45,000', 45_000],
])('"%s", typed sign by sign or pasted, is one amount', (text, format, shown, amount) => {
  for (const enter of [paste, typeKeys]) {
    const typed = enter(text, format);
    expect([showTypedAmount(typed, format), readTypedAmount(typed, format)]).toEqual([
      shown,
      amount,
    ]);
  }
  expect(readTypedAmount(shown, format)).toBe(amount);
});

test.each([
  ['$1,234.567', 1234.56],
  ['1.000,50 USD', 1000.5],
  ['1.250.000,5', 1_250_000.5],
  ['1 000,50', 1000.5],
])('a pasted "%s" is understood', (text, amount) => {
  expect(readTypedAmount(paste(text, dollars))).toBe(amount);
});

test('a group’s comma stays as typed, so that the delete key takes back the last key only', () => {
  const typed = typeKeys('12,500', dollars);
  expect(readTypedAmount(takeTypedAmount(typed.slice(0, -1), typed, dollars))).toBe(12.5);
});

test('cents stay where they are while the dollars before them are mended', () => {
  const typed = typeKeys('1,250.75', dollars);
  const [dollarsTyped, cents] = typed.split('.');
  const shorter = takeTypedAmount(`${dollarsTyped?.slice(0, -1)}.${cents}`, typed, dollars);
  expect(readTypedAmount(shorter)).toBe(125.75);
});

test('an amount that is too long leaves the field as it was', () => {
  expect(takeTypedAmount('1234567.89', '9', { ...dollars, maxLength: 8 })).toBe('9');
  expect(takeTypedAmount('1,234.56', '9', { ...dollars, maxLength: 7 })).toBe('1234.56');
  expect(takeTypedAmount('1,234,567', '9', { ...dollars, wholePlaces: 6 })).toBe('9');
});

test('an amount that is given has its cents or none', () => {
  expect([0, 12, 12.5, 1234.56].map((value) => typeValue(value, euros))).toEqual([
    '',
    '12',
    '12,50',
    '1234,56',
  ]);
});

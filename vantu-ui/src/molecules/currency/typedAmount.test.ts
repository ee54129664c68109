import { readTypedAmount, showTypedAmount, takeTypedAmount, typeValue } from './typedAmount';

const dollars = {
  prefix: '$',
  suffix: '',
  delimiter: ',',
  separator: '.',
  precision: 2,
  maxLength: 8,
};
const euros = { ...dollars, prefix: '', suffix: ' €', delimiter: '.', separator: ',' };

test.each([
  ['1234.5', dollars, '$1,234.5', 1234.5],
  ['12,', dollars, '$12.', 12],
  ['.5', dollars, '$0.5', 0.5],
  ['007', dollars, '$7', 7],
  ['$1,234.567', dollars, '$1,234.56', 1234.56],
  ['1234567.89', dollars, '$9', 9],
  ['', dollars, '', 0],
  ['1234,5', euros, '1.234,5 €', 1234.5],
  ['12.5', { ...dollars, precision: 0 }, '$12', 12],
])('typing "%s" shows %p', (text, format, shown, amount) => {
  const typed = takeTypedAmount(text, '9', format);
  expect(showTypedAmount(typed, format)).toBe(shown);
  expect(readTypedAmount(shown, format.separator)).toBe(amount);
});

test('an amount that is given has its cents or none', () => {
  expect([0, 12, 12.5, 1234.56].map((value) => typeValue(value, euros))).toEqual([
    '',
    '12',
    '12,50',
    '1234,56',
  ]);
});

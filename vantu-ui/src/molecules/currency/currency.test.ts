import { formatCurrency, generateAnimatedCharacterData, parseCurrency } from './formatCurrency';
import { readTypedAmount, showTypedAmount, takeTypedAmount, typeValue } from './typedAmount';

test.each([
  ['', '0'],
  [0, '0'],
  ['0.', '0.00'],
  ['.', '.00'],
  ['12.5', '12.50'],
  ['12.345', '12.34'],
  ['$1,234.5', '1,234.50'],
  ['-12.5', '12.50'],
  ['1.2.3', '1.20'],
  ['abc', ''],
  // What is typed ends at six digits; what people have is never cut.
  ['1234567', '123,456'],
  [1234567.89, '1,234,567.89'],
  [5e-7, '0.00'],
])('%p is written %s', (value, text) => {
  expect(formatCurrency({ value })).toBe(text);
});

test('the places can be chosen', () => {
  expect(formatCurrency({ value: '12.5', decimalPlaces: 0 })).toBe('12');
  expect(formatCurrency({ value: 5e-7, decimalPlaces: 8 })).toBe('0.00000050');
});

test.each([
  ['', 0],
  ['1,234.50', 1234.5],
  [5e-7, 5e-7],
  ['.', Number.NaN],
])('%p stands for %d', (value, amount) => {
  expect(parseCurrency(value)).toBe(amount);
});

test('only what was typed is bright, and a new digit leaves the others as they were', () => {
  const records = (typed: string) =>
    generateAnimatedCharacterData(typed, formatCurrency({ value: typed }), 2);
  const dim = records('1234.5').filter(({ isTrailing }) => isTrailing);
  expect(dim.map(({ char }) => char)).toEqual(['0']);

  const keys = (typed: string) => records(typed).map(({ key }) => key);
  const before = keys('1234');
  expect(keys('12345').filter((key) => !before.includes(key))).toHaveLength(1);
  expect(keys('1234.50')).toEqual(keys('1234.5'));
  expect(new Set(keys('111111.11')).size).toBe('111,111.11'.length);
});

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

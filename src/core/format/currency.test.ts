import {
  formatAbbreviatedValue,
  safeToCurrencyFormat,
  toCurrencyFormatFromPennies,
  toCurrencyNumber,
  toFixedCurrencyString,
  toFormatValuePattern,
} from './currency';

test.each([
  [{ value: 0 }, '$0.00'],
  [{ value: 1234567.891 }, '$1,234,567.89'],
  [{ value: -12.5 }, '-$12.50'],
  [{ value: -0.001 }, '$0.00'],
  [{ value: 1.005 }, '$1.01'],
  [{ value: 999.995 }, '$1,000.00'],
  [{ value: 1234.4, includeCents: false, symbol: '' }, '1,234'],
  [{ value: 12, symbol: '+$' }, '+$12.00'],
  [{ value: undefined, defaultValue: '' }, ''],
  [{ value: null, defaultValue: '0' }, '0'],
  [{ value: Number.NaN, defaultValue: 'Amount unavailable' }, 'Amount unavailable'],
])('an amount %j reads %s', (format, text) => {
  expect(safeToCurrencyFormat(format)).toBe(text);
});

test.each([
  [1500, false, '$15'],
  [1999, true, '$19.99'],
])('%d pennies, cents shown: %s, read %s', (pennies, includeCents, text) => {
  expect(toCurrencyFormatFromPennies(pennies, includeCents)).toBe(text);
});

test.each([
  [950, '$950'],
  [1500, '$1.5K'],
  [999999, '$1M'],
  [1234567, '$1.23M'],
  [45_600_000_000, '$45.6B'],
  [1.5e15, '$1,500T'],
])('the volume %d is abbreviated to %s', (val, text) => {
  expect(formatAbbreviatedValue({ val, isCurrency: true })).toBe(text);
});

test('counts keep only the decimals they have', () => {
  expect([1200, 1.5, 100.25].map(toFormatValuePattern)).toEqual(['1,200', '1.5', '100.25']);
});

test('computed fees become whole cents, rates the decimals asked for', () => {
  expect(toCurrencyNumber(0.1 + 0.2)).toBe(0.3);
  expect(toFixedCurrencyString({ value: 16.5, precision: 4 })).toBe('16.5000');
});

import {
  DATE_MM_DD_YYYY_MASK,
  formatDate,
  formatWithMask,
  type Mask,
  OBFUSCATED_SSN_OR_ITIN_MASK,
  POSTAL_CODE_MASK,
  US_PHONE_MASK,
} from './masks';

test.each<[Mask, string, string]>([
  [DATE_MM_DD_YYYY_MASK, '12', '12'],
  [DATE_MM_DD_YYYY_MASK, '12/', '12/'],
  [DATE_MM_DD_YYYY_MASK, '123', '12/3'],
  [DATE_MM_DD_YYYY_MASK, '1a2-3 1990/4', '12/31/9904'],
  [US_PHONE_MASK, '2125550100', '(212) 555-0100'],
  [US_PHONE_MASK, '(212) 555-01009', '(212) 555-0100'],
  [POSTAL_CODE_MASK, '727560001', '72756-0001'],
  [POSTAL_CODE_MASK, '', ''],
])('%j', (mask, text, formatted) => {
  expect(formatWithMask(text, mask).formatted).toBe(formatted);
});

test.each([
  ['1/', '1', '01/'],
  ['01/5/', '01/5', '01/05/'],
  ['1/5/1990', '', '01/05/1990'],
  ['1-5-1990', '12/31/1980', '01/05/1990'],
  // A digit was deleted to make room for another.
  ['2/31/1990', '12/31/1990', '23/11/990'],
])('the date "%s" after "%s" is %s', (text, before, date) => {
  expect(formatDate(text, before, DATE_MM_DD_YYYY_MASK)).toBe(date);
});

test('only the last four digits of a tax id show', () => {
  expect(formatWithMask('123456789', OBFUSCATED_SSN_OR_ITIN_MASK)).toEqual({
    formatted: '123-45-6789',
    obfuscated: '•••-••-6789',
  });
});

import { formatWithMask, type Mask } from './formatWithMask';
import {
  DATE_MM_DD_YYYY_MASK,
  OBFUSCATED_SSN_OR_ITIN_MASK,
  POSTAL_CODE_MASK,
  US_PHONE_MASK,
} from './masks';
import { ADDRESS_SPECIAL_CHARACTERS, EMAIL_STRICT, ITIN, NAME } from './patterns';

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

test('only the last four digits of a tax id show', () => {
  expect(formatWithMask('123456789', OBFUSCATED_SSN_OR_ITIN_MASK)).toEqual({
    formatted: '123-45-6789',
    obfuscated: '•••-••-6789',
  });
});

test.each<[string, RegExp, string[], string[]]>([
  ['a name', NAME, ['José', "O'Neil-Smith Jr.", 'Nguyễn', ' Ana'], ['   ', 'R2D2', 'Ana!', '']],
  [
    'an e-mail',
    EMAIL_STRICT,
    ["o'neil+x@mail.a-b.co"],
    ['a@b', 'a..b@c.de', 'a b@c.de', 'a@-b.de'],
  ],
  ['an ITIN', ITIN, ['912-78-1234'], ['912-69-1234', '812-78-1234']],
  ['special in an address', ADDRESS_SPECIAL_CHARACTERS, ['1 Main St;', '<b>'], ['#4 Río 1/2 St.']],
])('what is %s', (_, pattern, accepted, refused) => {
  expect([...accepted, ...refused].filter((text) => pattern.test(text))).toEqual(accepted);
});

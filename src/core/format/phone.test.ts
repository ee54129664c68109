import {
  formatContactPhoneForApi,
  formatPhoneNumberForApi,
  formatPhoneNumberForDisplay,
  isPhoneNumberFromUSA,
  toPhoneNumber,
} from './phone';

test.each([
  ['(212) 555-0100', '+12125550100'],
  ['+12125550100', '+12125550100'],
  ['12125550100', '+12125550100'],
  ['12345', '12345'],
  // Ten digits with their country code, and a number with blanks.
  ['+49 30 123456', '+4930123456'],
  ['+44 20 7946 0958', '+442079460958'],
])('%s goes to the back end as %s', (phone, sent) => {
  expect(formatPhoneNumberForApi(phone)).toBe(sent);
});

test.each([
  ['+1 (212) 555-0100', '+12125550100'],
  ['212.555.0100', '+12125550100'],
  ['1-212-555-0100', '+12125550100'],
  ['+44 20 7946 0958', '+442079460958'],
  ['(+49) 30 123456', '+4930123456'],
  ['011 44 20 7946 0958', '+442079460958'],
  ['44 20 7946 0958', '+442079460958'],
])('the contact %s is looked for as %s, never as a stranger', (phone, sent) => {
  expect(formatContactPhoneForApi(phone)).toBe(sent);
});

test.each([
  ['+1 212 555 0100', '(212) 555-0100'],
  ['12125550100', ''],
  ['+4930123456', ''],
  [undefined, ''],
])('the profile shows %s as "%s"', (phone, shown) => {
  expect(toPhoneNumber(phone)).toBe(shown);
});

test.each([
  ['+12125550100', '(212)\u00A0555-0100'],
  ['21255', '(212)\u00A055'],
  ['+44 20 7946', '+44\u00A020\u00A07946'],
])('%s is displayed as %s', (phone, shown) => {
  expect(formatPhoneNumberForDisplay(phone)).toBe(shown);
});

test('a search tells phone numbers from names and amounts', () => {
  const typed = [
    '2125550100',
    '(212) 555-0100',
    '+1 212\u2011555–0100',
    '212',
    'Anna 2',
    '+44 20 7946 0958',
  ];
  expect(typed.filter(isPhoneNumberFromUSA)).toEqual(typed.slice(0, 3));
});

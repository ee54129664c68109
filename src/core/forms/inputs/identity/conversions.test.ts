import { formatApplicationDateForDisplay, formatDisplayDateForApplication } from './birthDateForms';
import { formatTypedPhoneNumber } from './formatTypedPhoneNumber';
import {
  formatApplicationSsnOrItinForDisplay,
  formatDisplaySsnOrItinForApplication,
  formatLastFourSsnOrItinForDisplay,
} from './taxIdForms';

test.each([
  [formatDisplayDateForApplication, '01/31/1990', '1990-01-31'],
  [formatDisplayDateForApplication, '1/31/1990', ''],
  [formatApplicationDateForDisplay, '1990-01-31', '01/31/1990'],
  [formatApplicationDateForDisplay, '', ''],
  [formatDisplaySsnOrItinForApplication, '123-45-6789', '123456789'],
  [formatDisplaySsnOrItinForApplication, '123-45-678', ''],
  [formatApplicationSsnOrItinForDisplay, '123456789', '123-45-6789'],
  [formatApplicationSsnOrItinForDisplay, '12345678', ''],
  [formatLastFourSsnOrItinForDisplay, '123456789', '•••-••-6789'],
  [formatLastFourSsnOrItinForDisplay, '6789', '•••-••-6789'],
  [formatLastFourSsnOrItinForDisplay, '56789', ''],
])('%p turns "%s" into "%s"', (convert: (text: string) => string, text, converted) => {
  expect(convert(text)).toBe(converted);
});

test.each([
  ['+12125550100', '(212) 555-0100'],
  ['1 (212) 555-0100', '(212) 555-0100'],
  // Typed with the country code: the last digit tells.
  ['(121) 255-5010', '(121) 255-5010'],
  ['(121) 255-50100', '(212) 555-0100'],
  ['+44 7700 900123', '+44 7700 900123'],
])('the phone field makes "%s" "%s"', (typed, shown) => {
  expect(formatTypedPhoneNumber(typed)).toBe(shown);
});

import { isPOBox } from './addressSchema';
import {
  convertApplicationAddressToFormAddress,
  convertFormAddressToApplicationAddress,
  convertMailACheckAddressToAddress,
  convertToAddress,
} from './addressShapes';
import { areAddressesEqual } from './compareAddresses';
import { withCountryCode } from './countryCodes';
import { formatAddress, formatInlineAddress } from './formatAddress';
import { getPreferredMailingAddress } from './getPreferredMailingAddress';
import { isSamePlace } from './isSamePlace';

const place = { city: 'Rogers', state: 'AR' };
const form = { addressLine1: '1 Main St', addressLine2: 'Apt 2', ...place, postalCode: '72756' };
const application = {
  address1: '1 Main St',
  address2: 'Apt 2',
  ...place,
  postal_code: '72756',
  country_code: 'USA',
};
const blank = { address1: '', city: '', state: '', postal_code: '' };

test('an address keeps every line on its way to the back end and back', () => {
  const converted = convertFormAddressToApplicationAddress({ ...form, country: 'USA' });
  expect(converted).toEqual(application);
  expect(convertApplicationAddressToFormAddress(converted)).toEqual({ ...form, country: 'USA' });
  expect(convertToAddress({ ...form, country: 'CAN' })).toEqual(application);
  expect(convertToAddress({ ...application, country_code: '' })).toEqual(application);
});

test('a check is only mailed to a whole address', () => {
  const { addressLine2, ...oneLine } = form;
  expect(convertMailACheckAddressToAddress(oneLine)).toEqual({ ...application, address2: '' });
  expect(convertMailACheckAddressToAddress({ ...oneLine, postalCode: '' })).toBeUndefined();
});

test.each([
  [form, '1 Main St\nApt 2\nRogers, AR 72756'],
  [{ ...form, addressLine2: '' }, '1 Main St\nRogers, AR 72756'],
  [{ ...form, addressLine1: '', addressLine2: '' }, '\nRogers, AR 72756'],
  [{ address1: '1 Main St', ...place, postalCode: '72756' }, '1 Main St\nRogers, AR 72756'],
  [{ ...application, address1: '' }, 'Apt 2\nRogers, AR 72756'],
])('%j is written as %j', (address, text) => {
  expect(formatAddress(address)).toBe(text);
});

test('in one line, the second line follows the first without a comma', () => {
  expect(formatInlineAddress(application)).toBe('1 Main St Apt 2, Rogers, AR 72756');
  expect(formatInlineAddress(undefined)).toBe('');
});

test.each([
  [true, { ...application, address1: ' 1 MAIN st ' }],
  [false, { ...application, address2: undefined }],
  [false, { ...application, country_code: undefined }],
  [false, undefined],
])('%s: the stored address is that of %j', (isEqual, other) => {
  expect(areAddressesEqual(application, other)).toBe(isEqual);
});

test.each([
  [true, { ...application, address1: '1 main st ', city: 'Rogers ', postal_code: '72756-1234' }],
  [false, { ...application, address2: 'Apt 3' }],
])('%s: what the back end has tidied is still the place %j that was typed', (isSame, typed) => {
  expect(isSamePlace(application, typed)).toBe(isSame);
});

test('an empty mailing address of the application gives way to that of the profile', () => {
  const home = { ...application, address1: '9 Home Rd' };
  const known = { applicationMailingAddress: { ...blank, country_code: 'USA' } };
  expect(
    getPreferredMailingAddress({
      ...known,
      profileMailingAddress: application,
      applicationHomeAddress: home,
    }),
  ).toEqual({ ...form, country: 'USA' });
  expect(getPreferredMailingAddress({ ...known, profileHomeAddress: blank })).toBeUndefined();
});

test.each([
  ['US', true, 'USA'],
  ['USA', false, 'US'],
  ['US', false, 'US'],
  ['XYZ', false, undefined],
])('the country %s, wanted in three letters: %s, is %s', (country, threeDigitCountryCode, code) => {
  const address = { ...form, country };
  expect(withCountryCode(address, { threeDigitCountryCode }).country).toBe(code);
});

test('boxes at the post office are told from streets and country roads', () => {
  const boxes = [
    'PO Box 12',
    'P.O. Box 12',
    'p o box 12',
    'POB 12',
    'Post Office Box 12',
    'Box 12',
    '1 Main St, PO Box 12',
    'Apartado 12',
  ];
  const streets = [
    '12 Boxwood Lane',
    '12 Depot Box Canyon Rd',
    'RR 2 Box 152',
    'PSC 802 Box 74',
    '40 Pobiner Court',
  ];
  expect([...boxes, ...streets].filter((line) => isPOBox(line))).toEqual(boxes);
});

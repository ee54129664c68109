import { valibotResolver } from '@hookform/resolvers/valibot';
import type { FieldErrors } from 'react-hook-form';
import * as v from 'valibot';
import { isWeb } from '@/platform/os';
import { addressSchema } from '../address/addressSchema';
import {
  cardExpirationDateSchema,
  cardLastFourSchema,
  otpSchema,
  passcodeSchema,
} from './codeSchemas';
import {
  configurableDobSchema,
  defaultDobSchema,
  isDateOfBirthTooLongAgo,
  isDateOfBirthTooRecent,
  optionalDobSchema,
} from './dobSchemas';
import {
  firstNameSchema,
  incomeSchema,
  nameSchema,
  optionalLastNameSchema,
  phoneNumberSchema,
} from './personSchemas';
import { optionalSsnSchema, relaxedSsnSchema, ssnSchema } from './ssnSchemas';

jest.mock('@/platform/os', () => ({ isWeb: jest.fn(() => false) }));
jest.mock('@/core/strings/templateTs1', () => ({ templateTs1: (key: string) => key }));

type Schema = v.ObjectSchema<v.ObjectEntries, undefined>;

/** The errors as a form gets them, each as its type and message. */
async function errorsOf(schema: Schema, values: Record<string, unknown>) {
  const options = { fields: {}, shouldUseNativeValidation: false };
  const { errors } = await valibotResolver(schema)(values, undefined, options);
  return Object.fromEntries(
    Object.entries(errors as FieldErrors).map(([field, error]) => [
      field,
      `${error?.type}: ${error?.message}`,
    ]),
  );
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2025, 5, 15, 9), doNotFake: ['setImmediate', 'nextTick'] });
});
afterEach(() => jest.useRealTimers());

const MALFORMED = 'dateOfBirthFormatErrorText';
const YOUNG = 'tooYoung: dateOfBirthTooYoungErrorText';
const TAX_ID = 'ssnOrItinErrorText';

test.each<[Schema, string, unknown, string | undefined]>([
  [nameSchema, 'firstName', '   ', 'required:  '],
  [firstNameSchema, 'firstName', '   ', 'matches: nameInvalidText'],
  [firstNameSchema, 'firstName', 'Ana 🎉', 'notEmoji: emojiErrorText'],
  [optionalLastNameSchema, 'lastName', undefined, undefined],
  [optionalLastNameSchema, 'lastName', '', 'matches: nameInvalidText'],

  [defaultDobSchema, 'dateOfBirth', undefined, `required: ${MALFORMED}`],
  [defaultDobSchema, 'dateOfBirth', '6/15/2007', `matches: ${MALFORMED}`],
  [defaultDobSchema, 'dateOfBirth', '06/15/2007', undefined],
  [defaultDobSchema, 'dateOfBirth', '06/16/2007', YOUNG],
  [defaultDobSchema, 'dateOfBirth', '02/30/1990', `invalid: ${MALFORMED}`],
  [defaultDobSchema, 'dateOfBirth', '06/14/1906', `invalid: ${MALFORMED}`],
  [optionalDobSchema, 'dateOfBirth', undefined, undefined],
  [optionalDobSchema, 'dateOfBirth', '06/16/2007', YOUNG],

  [ssnSchema, 'ssnOrItin', '412-45-6789', undefined],
  [ssnSchema, 'ssnOrItin', '412456789', `matches: ${TAX_ID}`],
  [ssnSchema, 'ssnOrItin', '078-05-1120', `ssnInDenyList: ${TAX_ID}`],
  [ssnSchema, 'ssnOrItin', '777-77-7777', `ssnInDenyList: ${TAX_ID}`],
  [relaxedSsnSchema, 'ssnOrItin', '078051120', undefined],
  [optionalSsnSchema, 'ssnOrItin', undefined, undefined],

  [phoneNumberSchema, 'phoneNumber', '(212) 555-0100', undefined],
  [phoneNumberSchema, 'phoneNumber', '(212) 555-010', 'matches: phoneErrorText'],
  [otpSchema, 'otp', '12345', 'matches: passwordlessCodeErrorText'],
  [passcodeSchema, 'passcode', '', 'matches: '],
  [incomeSchema, 'income', undefined, 'number:  '],
  [incomeSchema, 'income', 1.5, 'integer:  '],

  [v.object(cardExpirationDateSchema), 'cardExpirationDate', '12/20', undefined],
  [v.object(cardExpirationDateSchema), 'cardExpirationDate', '13/25', 'cardExpirationDate-test: '],
  [v.object(cardLastFourSchema('1234')), 'cardLastFour', '1235', 'cardLastFour-test: '],
])('%#: %s %j is answered with %s', async (schema, field, value, error) => {
  expect((await errorsOf(schema, { [field]: value }))[field]).toBe(error);
});

test('a name is saved as its field shows it, which makes capitals in a browser', () => {
  const typed = { firstName: ' mary jane ', lastName: 'newman' };
  expect(v.parse(nameSchema, typed)).toEqual({ firstName: 'mary jane', lastName: 'newman' });
  jest.mocked(isWeb).mockReturnValueOnce(true).mockReturnValueOnce(true);
  expect(v.parse(nameSchema, typed)).toEqual({ firstName: 'Mary Jane', lastName: 'Newman' });
});

test('the minimum age is the product’s', async () => {
  const schema = configurableDobSchema({ minAge: 1, tooYoungMessage: 'A year!' });
  expect(await errorsOf(schema, { dateOfBirth: '06/16/2024' })).toEqual({
    dateOfBirth: 'tooYoung: A year!',
  });
  expect(await errorsOf(schema, { dateOfBirth: '06/15/2024' })).toEqual({});
});

test('an age can be told from a full date and time, and not from nothing', () => {
  const dateFormat = 'utc';
  expect(isDateOfBirthTooRecent({ value: '2010-01-01T00:00:00.000Z', dateFormat })).toBe(true);
  expect(isDateOfBirthTooLongAgo('1900-01-01T00:00:00.000Z', dateFormat)).toBe(true);
  expect(isDateOfBirthTooRecent({ value: '' })).toBe(false);
  expect(isDateOfBirthTooLongAgo(undefined)).toBe(false);
});

const address = {
  addressLine1: '1 Main St',
  addressLine2: '',
  city: 'Rogers',
  state: 'AR',
  postalCode: '72756',
};

test.each<[boolean, Partial<typeof address>, Record<string, string>]>([
  [false, {}, {}],
  [
    false,
    { addressLine1: 'PO Box 1', addressLine2: 'P.O. Box 2' },
    {
      addressLine1: 'validAddressNotPOBox: addressFormPOBoxInvalidText',
      addressLine2: 'validHomeAddressNotPOBox: addressFormPOBoxInvalidText',
    },
  ],
  [true, { addressLine1: 'PO Box 1', addressLine2: 'P.O. Box 2' }, {}],
  [
    false,
    { addressLine1: '<b>', city: 'R' },
    {
      addressLine1: 'noSpecialCharacters: addressFormGenericInvalidAddress',
      city: 'min: addressFormCityInvalidText',
    },
  ],
  [false, { city: 'x'.repeat(40) }, {}],
  [false, { city: 'x'.repeat(41) }, { city: 'max: addressFormCityInvalidText' }],
  [false, { postalCode: '' }, { postalCode: 'required: addressFormPostalCodeRequiredText' }],
  [false, { postalCode: '727🎉' }, { postalCode: 'matches: addressFormPostalCodeInvalidText' }],
])('PO boxes allowed: %s, with %j', async (allowPOBoxes, fields, errors) => {
  expect(await errorsOf(addressSchema(allowPOBoxes), { ...address, ...fields })).toEqual(errors);
});

import * as v from 'valibot';
import { templateTs1 } from '@/core/strings/templateTs1';
import { check, matches, notEmoji, required, text } from '../schemas/checks';
import { ADDRESS_SPECIAL_CHARACTERS, POSTAL_CODE } from '../schemas/patterns';

const noSpecialCharacters = (message: string) =>
  check('noSpecialCharacters', (value) => !ADDRESS_SPECIAL_CHARACTERS.test(value), message);

const isAddressLine = () => noSpecialCharacters(templateTs1('addressFormGenericInvalidAddress'));

const notPOBox = (type: string, allowPOBoxes: boolean, isBox = (value: string) => isPOBox(value)) =>
  check(type, (value) => allowPOBoxes || !isBox(value), templateTs1('addressFormPOBoxInvalidText'));

const cityLength = (type: string, passes: (length: number) => boolean) =>
  check(type, ({ length }) => passes(length), templateTs1('addressFormCityInvalidText'));

export const addressSchema = (allowPOBoxes: boolean) =>
  v.object({
    addressLine1: v.pipe(
      text,
      required(templateTs1('addressFormLine1RequiredText')),
      notEmoji(),
      notPOBox('validAddressNotPOBox', allowPOBoxes),
      isAddressLine(),
    ),
    addressLine2: v.pipe(
      text,
      notEmoji(),
      // On a rural route, a box alone is one by the road.
      notPOBox('validHomeAddressNotPOBox', allowPOBoxes, (value) => isPOBox('', value)),
      isAddressLine(),
    ),
    city: v.pipe(
      text,
      required(templateTs1('addressFormCityRequiredText')),
      cityLength('min', (length) => length >= 2),
      cityLength('max', (length) => length <= 40),
      notEmoji(),
      noSpecialCharacters(templateTs1('addressFormGenericInvalidCity')),
    ),
    state: v.pipe(text, required(templateTs1('addressFormStateRequiredText'))),
    postalCode: v.pipe(
      text,
      required(templateTs1('addressFormPostalCodeRequiredText')),
      matches(POSTAL_CODE, templateTs1('addressFormPostalCodeInvalidText')),
    ),
  });

export const optionalAddressSchema = () =>
  v.object({ addressLine1: text, addressLine2: text, city: text, state: text, postalCode: text });

const schemaWith = <Mailing extends v.GenericSchema>(mailingAddress: Mailing) =>
  v.object({
    homeAddress: addressSchema(false),
    sendCardToDifferentAddress: v.optional(v.boolean()),
    mailingAddress,
  });

const sendsCardElsewhere = (values: unknown) =>
  (values as { sendCardToDifferentAddress?: boolean }).sendCardToDifferentAddress === true;

/** A home address and, where the card goes elsewhere, a mailing address, which may be a PO box. */
export const homeAndMailingAddressSchema = () =>
  v.lazy((values) =>
    sendsCardElsewhere(values) ? schemaWith(addressSchema(true)) : schemaWith(v.optional(v.any())),
  );

const PO_BOX = /\b(p\W*o\W*b(ox)?|post(al)?(\s+office)?\s+box)\b/i;
/** Without a street in front, a box can only be one of the post office; so too in Puerto Rico. */
const BOX_ALONE = /^\W*(box|apartado|apdo)\W*\d/i;

/** Whether either line of an address names a box at the post office. */
export const isPOBox = (line1: string, line2 = ''): boolean =>
  PO_BOX.test(line1) || PO_BOX.test(line2) || BOX_ALONE.test(line1);

import * as v from 'valibot';
import { isPOBox } from '@/core/forms/address/isPOBox';
import { ADDRESS_SPECIAL_CHARACTERS, POSTAL_CODE } from '@/core/forms/patterns/patterns';
import { templateTs1 } from '@/core/strings/templateTs1';
import { check, matches, required, text } from './checks';
import { notEmoji } from './notEmoji';

const noSpecialCharacters = (message: string) =>
  check('noSpecialCharacters', (value) => !ADDRESS_SPECIAL_CHARACTERS.test(value), message);

const isAddressLine = () => noSpecialCharacters(templateTs1('addressFormGenericInvalidAddress'));

const notPOBox = (type: string, allowPOBoxes: boolean) =>
  check(
    type,
    (value) => allowPOBoxes || !isPOBox(value),
    templateTs1('addressFormPOBoxInvalidText'),
  );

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
      notPOBox('validHomeAddressNotPOBox', allowPOBoxes),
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

import * as v from 'valibot';
import { capitalizeWords } from '@/core/format/text';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isWeb } from '@/platform/os';
import { matches, notEmoji, required, text } from './checks';
import { NAME, PHONE_NUMBER } from './patterns';
import './strings';

const isName = (nameType: 'first' | 'last') =>
  matches(NAME, templateTs1('nameInvalidText', { nameType }));

/** The blank message marks the field without words. */
const asTyped = (nameType: 'first' | 'last') =>
  v.pipe(text, required(' '), notEmoji(), isName(nameType));
const asShown = (nameType: 'first' | 'last') =>
  v.pipe(
    text,
    v.trim(),
    required(' '),
    notEmoji(),
    isName(nameType),
    v.transform((name) => (isWeb() ? capitalizeWords(name) : name)),
  );
const ifGiven = (nameType: 'first' | 'last') =>
  v.optional(v.pipe(v.string(), notEmoji(), isName(nameType)));

/** The legal name, as the customer sees it in the field before it is saved. */
export const nameSchema = v.object({ firstName: asShown('first'), lastName: asShown('last') });
export const firstNameSchema = v.object({ firstName: asTyped('first') });
export const lastNameSchema = v.object({ lastName: asTyped('last') });
export const optionalFirstNameSchema = v.object({ firstName: ifGiven('first') });
export const optionalLastNameSchema = v.object({ lastName: ifGiven('last') });

export const phoneNumberSchema = v.object({
  phoneNumber: v.pipe(text, required(' '), matches(PHONE_NUMBER, templateTs1('phoneErrorText'))),
});

/** Whole dollars. The blank message marks the field without words. */
export const incomeSchema = v.object({
  income: v.pipe(v.optional(v.number(' '), Number.NaN), v.integer(' ')),
});

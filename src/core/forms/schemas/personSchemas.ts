import * as v from 'valibot';
import { templateTs1 } from '@/core/strings/templateTs1';
import { matches, notEmoji, required, text } from './checks';
import { NAME, PHONE_NUMBER } from './patterns';
import './strings';

const isName = (nameType: 'first' | 'last') =>
  matches(NAME, templateTs1('nameInvalidText', { nameType }));

/** The blank message marks the field without words. */
const asTyped = (nameType: 'first' | 'last') =>
  v.pipe(text, required(' '), notEmoji(), isName(nameType));
const trimmed = (nameType: 'first' | 'last') =>
  v.pipe(text, v.trim(), required(' '), notEmoji(), isName(nameType));
const ifGiven = (nameType: 'first' | 'last') =>
  v.optional(v.pipe(v.string(), notEmoji(), isName(nameType)));

export const nameSchema = v.object({ firstName: trimmed('first'), lastName: trimmed('last') });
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

import * as v from 'valibot';
import { isValidDate } from '@/core/dates/readDate';
import { DATE_MM_DD_YYYY } from '@/core/forms/patterns/patterns';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LEGAL_ADULT_AGE } from './ages';
import { DATE_OF_BIRTH_FORMAT, isDateOfBirthTooLongAgo, isDateOfBirthTooRecent } from './birthdays';
import { check, matches, required, text } from './checks';
import './schemaStrings';

type Limit = { minAge: number; tooYoungMessage: string };

const formatMessage = () => templateTs1('dateOfBirthFormatErrorText');

const tooYoung = ({ minAge, tooYoungMessage }: Limit) =>
  check('tooYoung', (value) => !isDateOfBirthTooRecent({ value, minAge }), tooYoungMessage);
const invalid = () =>
  check(
    'invalid',
    (value) => isValidDate(value, DATE_OF_BIRTH_FORMAT) && !isDateOfBirthTooLongAgo(value),
    formatMessage(),
  );

export const configurableDobSchema = (limit: Limit) =>
  v.object({
    dateOfBirth: v.pipe(
      text,
      required(formatMessage()),
      matches(DATE_MM_DD_YYYY, formatMessage()),
      tooYoung(limit),
      invalid(),
    ),
  });

const forAdults: Limit = {
  minAge: LEGAL_ADULT_AGE,
  tooYoungMessage: templateTs1('dateOfBirthTooYoungErrorText', {
    age: LEGAL_ADULT_AGE,
    action: templateTs1('dateOfBirthValidationActionTextDDA'),
  }),
};

export const defaultDobSchema = configurableDobSchema(forAdults);

export const optionalDobSchema = v.object({
  dateOfBirth: v.optional(
    v.pipe(v.string(), matches(DATE_MM_DD_YYYY, formatMessage()), tooYoung(forAdults), invalid()),
  ),
});

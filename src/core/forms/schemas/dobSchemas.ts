import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import * as v from 'valibot';
import { addToDate } from '@/core/dates/dateArithmetic';
import { isValidDate } from '@/core/dates/readDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import { check, matches, required, text } from './checks';
import { DATE_MM_DD_YYYY } from './patterns';
import './strings';

/** In whole years. */
export const LEGAL_ADULT_AGE = 18;
export const LEGAL_GROVANE_ASSOCIATE_AGE = 16;
/** Where the limit for adults doesn't apply. */
export const BYPASS_AGE_LIMIT_RETAIL = 1;
const OLDEST_ACCEPTED_AGE = 119;

const DATE_OF_BIRTH_FORMAT = 'MM/dd/yyyy';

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

/** Whether the birthday on which someone reaches an age is still to come; nothing for no date. */
function isBirthdayAhead(value: string | undefined, format: string, years: number) {
  if (!value) return undefined;
  const born = format === 'utc' ? new Date(value) : parse(value, format, new Date());
  return isValid(born) ? addToDate(born, { years }) > new Date() : undefined;
}

type Birth = {
  value: string | undefined;
  /** A date pattern, or "utc" for a full date and time. */
  dateFormat?: string;
  minAge?: number;
};

export const isDateOfBirthTooRecent = ({
  value,
  dateFormat = DATE_OF_BIRTH_FORMAT,
  minAge = LEGAL_ADULT_AGE,
}: Birth): boolean => isBirthdayAhead(value, dateFormat, minAge) === true;

export const isDateOfBirthTooLongAgo = (
  value: string | undefined,
  dateFormat = DATE_OF_BIRTH_FORMAT,
): boolean => isBirthdayAhead(value, dateFormat, OLDEST_ACCEPTED_AGE) === false;

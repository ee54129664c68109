import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { addToDate } from '@/core/dates/dateArithmetic';
import { LEGAL_ADULT_AGE, OLDEST_ACCEPTED_AGE } from './ages';

export const DATE_OF_BIRTH_FORMAT = 'MM/dd/yyyy';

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

import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';

/** Whether a typed text is a day of the calendar, written in full in the pattern. */
export function isValidDate(text: string, pattern: string): boolean {
  const date = parse(text, pattern, new Date());
  return isValid(date) && format(date, pattern) === text;
}

import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { DATE_PATTERNS, type DatePatternKey } from './datePatterns';
import { type DateInput, readDate } from './readDate';

/** The moment as the device's clock and calendar show it; empty for what is no date. */
export function toDateFormat(value: DateInput, pattern: DatePatternKey): string {
  const date = readDate(value);
  return isValid(date) ? format(date, DATE_PATTERNS[pattern]) : '';
}

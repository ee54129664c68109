import { isValid } from 'date-fns/isValid';
import { readDate } from './readDate';

/** The midnight with which a day such as "2025-09-07" begins on this device. */
export function parseToLocalDate(day: string): Date | undefined {
  const date = readDate(day.slice(0, 'yyyy-MM-dd'.length));
  return isValid(date) ? date : undefined;
}

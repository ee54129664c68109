import { DAY_IN_MS } from '@/core/time/timeConstants';
import { type DateInput, readDate } from './readDate';

/**
 * The back end writes a day as its midnight in UTC. Read as a moment, that would be the day before
 * anywhere in America, so it becomes the same day of the device's calendar.
 */
export function toDateInLocalTimezone(value: DateInput): Date {
  const date = readDate(value);
  const namesDay = date.getTime() % DAY_IN_MS === 0;
  return namesDay
    ? new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate())
    : new Date(date);
}

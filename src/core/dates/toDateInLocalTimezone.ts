import { type DateInput, readDate } from './readDate';

const MS_OF_DAY = 24 * 60 * 60 * 1000;

/**
 * The back end writes a day as its midnight in UTC. Read as a moment, that would be the day before
 * anywhere in America, so it becomes the same day of the device's calendar.
 */
export function toDateInLocalTimezone(value: DateInput): Date {
  const date = readDate(value);
  const namesDay = date.getTime() % MS_OF_DAY === 0;
  return namesDay
    ? new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate())
    : new Date(date);
}

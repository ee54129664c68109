import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { parseISO } from 'date-fns/parseISO';
import { DAY_IN_MS } from '@/core/time/timeConstants';

/** A date, an ISO text or milliseconds since the epoch. */
export type DateInput = Date | string | number;

const BEGINS_WITH_DAY = /^\d{4}-\d{2}-\d{2}/;

/**
 * A text without a time is that day on this device. Anything but an ISO date is no date at all: the
 * engine's own reader would make one of "Deposit 5".
 */
export function readDate(value: DateInput): Date {
  if (value instanceof Date) return value;
  if (typeof value === 'number') return new Date(value);
  return BEGINS_WITH_DAY.test(value) ? parseISO(value) : new Date(Number.NaN);
}

/** The midnight with which a day such as "2025-09-07" begins on this device. */
export function parseToLocalDate(day: string): Date | undefined {
  const date = readDate(day.slice(0, 'yyyy-MM-dd'.length));
  return isValid(date) ? date : undefined;
}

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

export const isDateNaN = (value: DateInput): boolean => !isValid(readDate(value));

/** Whether a typed text is a day of the calendar, written in full in the pattern. */
export function isValidDate(text: string, pattern: string): boolean {
  const date = parse(text, pattern, new Date());
  return isValid(date) && format(date, pattern) === text;
}

import { parseISO } from 'date-fns/parseISO';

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

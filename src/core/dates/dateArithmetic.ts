import type { Duration } from 'date-fns';
import { add } from 'date-fns/add';
import { isSameDay } from 'date-fns/isSameDay';
import { lastDayOfMonth } from 'date-fns/lastDayOfMonth';
import { startOfDay } from 'date-fns/startOfDay';
import { sub } from 'date-fns/sub';
import { getTrueTime } from '@/core/time/backEndTime';
import { DAY_IN_MS, THIRTY_MIN_IN_MS } from '@/core/time/timeConstants';
import { type DateInput, readDate } from './readDate';

/**
 * The day and hour that the customer's accounts have. The phone's clock tells them, unless it's set wrong: paychecks
 * would lie in the future then, and transfers begin in the past.
 */
export function currentDate(): Date {
  const [here, there] = [Date.now(), getTrueTime()];
  return new Date(Math.abs(there - here) < THIRTY_MIN_IN_MS ? here : there);
}
export const addToDate = (value: DateInput, duration: Duration): Date =>
  add(readDate(value), duration);
export const subFromDate = (value: DateInput, duration: Duration): Date =>
  sub(readDate(value), duration);
export const getLastDayOfMonth = (value: DateInput): Date => lastDayOfMonth(readDate(value));
export const getStartOfDayInLocale = (value: DateInput): Date => startOfDay(readDate(value));

export const isSameYearMonthDay = (one: DateInput, other: DateInput): boolean =>
  isSameDay(readDate(one), readDate(other));

/** By how many days the first date is after the second. */
export const roundedDifferenceInDays = (later: DateInput, earlier: DateInput): number =>
  Math.round((readDate(later).getTime() - readDate(earlier).getTime()) / DAY_IN_MS);

/** Whether a stored time, in milliseconds, is at most so many days ago. */
export function isTimestampWithinDays(
  timestamp: string | number | null | undefined,
  days: number,
): boolean {
  if (timestamp === null || timestamp === undefined) return false;
  const age = Date.now() - Number(timestamp);
  return age >= 0 && age <= days * DAY_IN_MS;
}

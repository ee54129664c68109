import { DateInTimezone } from '@/core/dates/DateInTimezone';
import { addToDate, currentDate } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { nameNearDay } from '@/core/dates/nameNearDay';
import { OSN_CUTOFF_HOURS, OSN_TIMEZONE } from '@/domain/creditCard/paymentLimits';

/* Days are texts such as "2025-09-07", as the back end and the calendar write them. */

const toDay = (date: Date) => toDateFormat(date, 'ln_year_ln_month_ln_day');

/** The day for which a payment counts that is made now, by the clock of the card's bank. */
export function getInitialPaymentDate(): string {
  const there = new DateInTimezone(currentDate().getTime(), OSN_TIMEZONE);
  const isClosed = there.getHours() >= OSN_CUTOFF_HOURS;
  return toDay(isClosed ? addToDate(there, { days: 1 }) : there);
}

/** Well past the next due date. */
const LONGEST_AHEAD = { days: 45 };

export const getLastPaymentDate = (): string => toDay(addToDate(currentDate(), LONGEST_AHEAD));

/** A day that has come meanwhile means now. */
export const isPaidNow = (paymentDate: string): boolean => paymentDate <= getInitialPaymentDate();

/** The day with its weekday, as it stands within a sentence. */
export const formatPaymentDay = (day: string): string =>
  toDateFormat(day, 'st_day_st_month_sn_day');

/** "Today", "Tomorrow" or the day with its weekday. */
export const namePaymentDay = (day: string): string => nameNearDay(day) ?? formatPaymentDay(day);

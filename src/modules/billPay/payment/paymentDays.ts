import { addToDate, currentDate } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { nameNearDay } from '@/core/dates/nameNearDay';
import { type DateInput, toDateInLocalTimezone } from '@/core/dates/readDate';
import type { Biller } from '@/domain/billPay/endpoints';

/** "Wed, Dec 30" */
export const toDay = (date: DateInput): string => toDateFormat(date, 'st_day_st_month_sn_day');

/** A day within a sentence: "today", "tomorrow", "Wed, Dec 30". */
export function nameDay(value: DateInput): string {
  const day = toDateInLocalTimezone(value);
  return nameNearDay(day)?.toLowerCase() ?? toDay(day);
}

/** By when the biller should have the money; without a date it leaves now. */
export const getArrivalDay = ({ delivery_days }: Biller, paymentDate?: string): string =>
  toDay(addToDate(paymentDate ?? currentDate(), { days: delivery_days }));

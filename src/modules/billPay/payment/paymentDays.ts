import { isToday } from 'date-fns/isToday';
import { isTomorrow } from 'date-fns/isTomorrow';
import { addToDate, currentDate } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { type DateInput, readDate } from '@/core/dates/readDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { Biller } from '@/domain/billPay/endpoints';
import '../strings';

/** "Wed, Dec 30" */
export const toDay = (date: DateInput): string => toDateFormat(date, 'st_day_st_month_sn_day');

/** A day within a sentence: "today", "tomorrow", "Wed, Dec 30". */
export function nameDay(day: DateInput): string {
  const date = readDate(day);
  if (isToday(date)) return templateTs1('billPayToday');
  return isTomorrow(date) ? templateTs1('billPayTomorrow') : toDay(date);
}

/** By when the biller should have the money; without a date it leaves now. */
export const getArrivalDay = ({ delivery_days }: Biller, paymentDate?: string): string =>
  toDay(addToDate(paymentDate ?? currentDate(), { days: delivery_days }));

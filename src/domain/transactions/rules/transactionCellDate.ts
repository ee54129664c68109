import { differenceInDays } from 'date-fns/differenceInDays';
import { differenceInHours } from 'date-fns/differenceInHours';
import { isThisYear } from 'date-fns/isThisYear';
import { isToday } from 'date-fns/isToday';
import { isTomorrow } from 'date-fns/isTomorrow';
import { isValid } from 'date-fns/isValid';
import { isYesterday } from 'date-fns/isYesterday';
import { currentDate } from '@/core/dates/dateArithmetic';
import { getDayOfWeek, toDateFormat } from '@/core/dates/formatDate';
import { readDate } from '@/core/dates/readDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

const monthAndDay = (date: Date): string =>
  toDateFormat(date, isThisYear(date) ? 'lt_month_sn_day' : 'lt_month_sn_day_ln_year');

/** When something happened, in the words of a list: "2 hours ago", "Yesterday", "Monday", "May 4". */
export function transactionCellDate(value: string): string {
  const date = readDate(value);
  if (!isValid(date)) return '';
  const now = currentDate();
  const hours = differenceInHours(now, date);
  const isWithinWeek = differenceInDays(now, date) < 7;
  if (hours < 1) return templateTs1('transactionCellJustNow');
  if (hours < 2) return templateTs1('transactionCellHourAgo');
  if (isYesterday(date)) return templateTs1('transactionCellYesterday');
  if (hours < 24) return templateTs1('transactionCellHoursAgo', { hours });
  return isWithinWeek ? getDayOfWeek(date) : monthAndDay(date);
}

/** The same for checks deposited by photo, whose money may arrive on a day to come. */
export function rdcTransactionCellDate(value: string): string {
  const date = readDate(value);
  if (!(date > currentDate())) return transactionCellDate(value);
  if (isToday(date)) return templateTs1('transactionCellToday');
  return isTomorrow(date) ? templateTs1('transactionCellTomorrow') : monthAndDay(date);
}

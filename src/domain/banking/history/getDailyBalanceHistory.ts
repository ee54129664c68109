/*
 * Works backwards from the present balance, undoing later entries for each day of the chart. Sums
 * are in cents and become dollars only at the end.
 */
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import {
  addToDate,
  currentDate,
  getStartOfDayInLocale,
  subFromDate,
} from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { activityEntries, toCents } from './activityEntries';
import type { ActivityReply, ChartRange, DailyBalanceHistory } from './cashFlowTypes';

/** Days that a balance chart covers when nothing says where it starts. */
export const DEFAULT_BALANCE_DURATION = 120;

/** The balance at the end of each day: today's without what happened since. */
export function getDailyBalanceHistory(
  { startDate, endDate }: ChartRange,
  reply?: ActivityReply,
): DailyBalanceHistory {
  const now = currentDate();
  const tomorrow = addToDate(now, { days: 1 });
  const lastDay = getStartOfDayInLocale(endDate ?? now);
  // Both ends count: 1 to 3 May is 2 + 1 = 3 days.
  const length = startDate
    ? differenceInCalendarDays(lastDay, getStartOfDayInLocale(startDate)) + 1
    : DEFAULT_BALANCE_DURATION;
  const days = Array.from({ length: Math.max(length, 0) }, (_, index) =>
    subFromDate(lastDay, { days: length - 1 - index }),
  );

  const entries = activityEntries(reply);
  const balance = toCents(Number(reply?.balance ?? 0));
  // With 100 dollars now, and 30 in and 10 out after the day, 10000 - 3000 + 1000 leaves 8000
  // cents.
  const balanceAfter = (day: Date) =>
    entries
      .filter((entry) => entry.day > day)
      .reduce((cents, { inflow, outflow }) => cents - inflow + outflow, balance);

  // Dates include days to come but balances stop at today, so balances can be shorter; a negative
  // balance shows as 0.
  return {
    dates: days.map((day) => toDateFormat(day, 'ln_year_ln_month_ln_day')),
    balances: days
      .filter((day) => day < tomorrow)
      .map((day) => Math.max(balanceAfter(day), 0) / 100),
  };
}

import { differenceInDays } from 'date-fns/differenceInDays';
import { endOfDay } from 'date-fns/endOfDay';
import { startOfMonth } from 'date-fns/startOfMonth';
import { addToDate, currentDate, subFromDate } from '@/core/dates/dateArithmetic';
import { DEFAULT_BALANCE_DURATION } from '@/domain/banking/history/getDailyBalanceHistory';
import { DEFAULT_CASHFLOW_MONTH_RANGE } from '@/domain/banking/history/getMonthlyCashFlowHistory';

/** ISO texts in UTC. */
export type ChartDateRange = { startDate: string; endDate: string };

const endOfToday = () => endOfDay(currentDate());

const toRange = (start: Date, end: Date): ChartDateRange => ({
  startDate: start.toISOString(),
  endDate: end.toISOString(),
});

export const isAccountDayOne = (openDate?: Date): boolean =>
  openDate !== undefined && differenceInDays(endOfToday(), openDate) === 0;

/** The month in which an account was opened, as long as a chart can begin with it. */
function getFirstMonth(openDate?: Date): Date | undefined {
  const month = openDate && startOfMonth(openDate);
  return month && differenceInDays(endOfToday(), month) < DEFAULT_BALANCE_DURATION
    ? month
    : undefined;
}

/** The days of a balance chart: a young account's line has room to grow into. */
export function getDailyChartDateRange(openDate?: Date): ChartDateRange {
  const days = DEFAULT_BALANCE_DURATION - 1;
  const firstMonth = getFirstMonth(openDate);
  if (firstMonth) return toRange(firstMonth, addToDate(firstMonth, { days }));
  return toRange(subFromDate(endOfToday(), { days }), endOfToday());
}

/** The months of a cash-flow chart. */
export function getMonthlyChartDateRange(openDate?: Date): ChartDateRange {
  const months = DEFAULT_CASHFLOW_MONTH_RANGE;
  const firstMonth = getFirstMonth(openDate);
  if (firstMonth) return toRange(firstMonth, addToDate(firstMonth, { months }));
  return toRange(startOfMonth(subFromDate(currentDate(), { months })), endOfToday());
}

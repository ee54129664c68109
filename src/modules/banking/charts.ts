import { differenceInDays } from 'date-fns/differenceInDays';
import { endOfDay } from 'date-fns/endOfDay';
import { startOfMonth } from 'date-fns/startOfMonth';
import { addToDate, currentDate, subFromDate } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { type DateInput, readDate } from '@/core/dates/readDate';
import {
  DEFAULT_BALANCE_DURATION,
  DEFAULT_CASHFLOW_MONTH_RANGE,
} from '@/domain/banking/cashFlowHistory';

/** ISO texts in UTC. */
type ChartDateRange = { startDate: string; endDate: string };

/** Points of a daily chart from one label to the next. */
export const MONTH_LABEL_INTERVAL = 30;
const HALF_MONTH = 15;

export const isAccountDayOne = (openDate?: Date): boolean =>
  openDate !== undefined && differenceInDays(endOfToday(), openDate) === 0;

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

/** The month in which an account was opened, as long as a chart can begin with it. */
function getFirstMonth(openDate?: Date): Date | undefined {
  const month = openDate && startOfMonth(openDate);
  return month && differenceInDays(endOfToday(), month) < DEFAULT_BALANCE_DURATION
    ? month
    : undefined;
}

const endOfToday = () => endOfDay(currentDate());

const toRange = (start: Date, end: Date): ChartDateRange => ({
  startDate: start.toISOString(),
  endDate: end.toISOString(),
});

/** The months from one label to the last that a page of the chart shows. */
export function getMonthRangeLabel(labels: readonly string[], index: number): string {
  if (labels.length === 0) return '';
  const last =
    labels.length < MONTH_LABEL_INTERVAL
      ? labels.length - 1
      : labels.length - MONTH_LABEL_INTERVAL + index;
  return `${labels[index]} - ${labels[last]}`;
}

const [JANUARY, MARCH, DECEMBER] = [0, 2, 11];

/** Names the month of a day. Thirty days on, the next label must not skip one or repeat this one. */
export function dateFormatter(value: DateInput): string {
  const date = readDate(value);
  const skipsFebruary =
    date.getMonth() === JANUARY &&
    addToDate(date, { days: MONTH_LABEL_INTERVAL }).getMonth() === MARCH;
  const isLastOfYear = date.getMonth() === DECEMBER && date.getDate() === 31;
  const named = skipsFebruary || isLastOfYear ? addToDate(date, { days: HALF_MONTH }) : date;
  return toDateFormat(named, 'st_month').toUpperCase();
}

/** Writes a quotient without the digits that only binary fractions have. */
const divide = (value: number, unit: number) => Number((value / unit).toPrecision(12));

/** Dollars in the little room beside an axis. */
export function balanceFormatter(value: number | string): string {
  if (typeof value !== 'number') return `$${value}`;
  if (value >= 1_000_000) return `$${divide(value, 1_000_000)}m`;
  if (value >= 1000) return `$${divide(value, 1000)}k`;
  return value > 0 && value < 10 ? `$${value.toFixed(2)}` : `$${value}`;
}

/** Which days have a label, as the remainder of their index. */
export function findBalanceIntervalCompare(dates: readonly string[]): number {
  const [firstDate] = dates;
  if (firstDate === undefined) return 0;
  const now = currentDate();
  const isYoung = differenceInDays(now, readDate(firstDate)) < DEFAULT_BALANCE_DURATION - 1;
  // Under the newest day, the last days of a month would give two labels the same name.
  return isYoung || now.getDate() >= 28 ? HALF_MONTH : (dates.length - 1) % MONTH_LABEL_INTERVAL;
}

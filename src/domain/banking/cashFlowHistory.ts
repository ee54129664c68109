import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import {
  addToDate,
  currentDate,
  getStartOfDayInLocale,
  subFromDate,
} from '@/core/dates/dateArithmetic';
import { getShortMonthName, toDateFormat } from '@/core/dates/formatDate';
import { type DateInput, readDate, toDateInLocalTimezone } from '@/core/dates/readDate';

/** What the back end says of an account's days. */
export type ActivityReply = {
  /** Now, in dollars. */
  balance?: number | string;
  /** The latest day first. */
  activity?: { date: string; balance_inflow: number; balance_outflow: number }[];
};

export type CashFlowByTypeArgs = {
  acctType: string;
  /** What the chart ends at. */
  acctBalance?: string;
  userId: string;
  userTimeZone: string;
  startDate?: string;
  endDate?: string;
};

export type PocketCashFlowArgs = {
  userId: string;
  pocketId?: string;
  userTimeZone?: string;
  startDate?: string;
  endDate?: string;
};

/** The days a chart covers. */
type ChartRange = { startDate?: DateInput; endDate?: DateInput };

/** One balance a day, the oldest first; days to come have none. */
export type DailyBalanceHistory = { dates: string[]; balances: number[] };

/** Dollars in and out of each month, the oldest first. */
export type MonthlyCashFlow = {
  months: string[];
  cashFlow: { inflow: number; outflow: number }[];
};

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
  const length = startDate
    ? differenceInCalendarDays(lastDay, getStartOfDayInLocale(startDate)) + 1
    : DEFAULT_BALANCE_DURATION;
  const days = Array.from({ length: Math.max(length, 0) }, (_, index) =>
    subFromDate(lastDay, { days: length - 1 - index }),
  );

  const entries = activityEntries(reply);
  const balance = toCents(Number(reply?.balance ?? 0));
  const balanceAfter = (day: Date) =>
    entries
      .filter((entry) => entry.day > day)
      .reduce((cents, { inflow, outflow }) => cents - inflow + outflow, balance);

  return {
    dates: days.map((day) => toDateFormat(day, 'ln_year_ln_month_ln_day')),
    balances: days
      .filter((day) => day < tomorrow)
      .map((day) => Math.max(balanceAfter(day), 0) / 100),
  };
}

/** Months that a cash-flow chart shows before its last one when nothing says where it starts. */
export const DEFAULT_CASHFLOW_MONTH_RANGE = 3;

export function getMonthlyCashFlowHistory(
  { startDate, endDate }: ChartRange,
  reply?: ActivityReply,
): MonthlyCashFlow {
  const last = monthIndex(endDate ?? currentDate());
  const first = startDate ? monthIndex(startDate) : last - DEFAULT_CASHFLOW_MONTH_RANGE;
  const months = Array.from({ length: Math.max(last - first + 1, 0) }, (_, index) => first + index);

  const entries = activityEntries(reply);
  const sumIn = (month: number, flow: 'inflow' | 'outflow') =>
    entries
      .filter(({ day }) => monthIndex(day) === month)
      .reduce((cents, entry) => cents + entry[flow], 0) / 100;

  return {
    months: months.map((month) => getShortMonthName((month % 12) + 1)?.toUpperCase() ?? ''),
    cashFlow: months.map((month) => ({
      inflow: sumIn(month, 'inflow'),
      outflow: sumIn(month, 'outflow'),
    })),
  };
}

/** Counts months through the years. */
function monthIndex(value: DateInput): number {
  const date = readDate(value);
  return date.getMonth() + 12 * date.getFullYear();
}

/** What happened so far, each entry at the start of its day on this device. */
function activityEntries(reply?: ActivityReply) {
  const now = currentDate();
  return (reply?.activity ?? [])
    .map((entry) => ({
      day: getStartOfDayInLocale(toDateInLocalTimezone(entry.date)),
      inflow: toCents(entry.balance_inflow),
      outflow: toCents(entry.balance_outflow),
    }))
    .filter(({ day }) => day <= now);
}

/** Whole cents, so that sums stay exact. */
export const toCents = (dollars: number) => Math.round(dollars * 100);

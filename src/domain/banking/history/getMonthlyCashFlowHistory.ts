/*
 * Sums the account's entries by calendar month, giving month names and flows in the same order.
 * Months are handled as running numbers, so ranges cross a new year without special care.
 */
import { currentDate } from '@/core/dates/dateArithmetic';
import { getShortMonthName } from '@/core/dates/formatDate';
import { type DateInput, readDate } from '@/core/dates/readDate';
import { activityEntries } from './activityEntries';
import type { ActivityReply, ChartRange, MonthlyCashFlow } from './cashFlowTypes';

/** Months that a cash-flow chart shows before its last one when nothing says where it starts. */
export const DEFAULT_CASHFLOW_MONTH_RANGE = 3;

/** Counts months through the years. */
function monthIndex(value: DateInput): number {
  // December 2023 is 11 + 12 * 2023 = 24287 and January 2024 is 24288, so neighbours differ by
  // one.
  const date = readDate(value);
  return date.getMonth() + 12 * date.getFullYear();
}

export function getMonthlyCashFlowHistory(
  { startDate, endDate }: ChartRange,
  reply?: ActivityReply,
): MonthlyCashFlow {
  const last = monthIndex(endDate ?? currentDate());
  // Without a start this gives four months: the last one and three before it.
  const first = startDate ? monthIndex(startDate) : last - DEFAULT_CASHFLOW_MONTH_RANGE;
  const months = Array.from({ length: Math.max(last - first + 1, 0) }, (_, index) => first + index);

  const entries = activityEntries(reply);
  const sumIn = (month: number, flow: 'inflow' | 'outflow') =>
    entries
      .filter(({ day }) => monthIndex(day) === month)
      .reduce((cents, entry) => cents + entry[flow], 0) / 100;

  // Turns the running number back into a month from 1 to 12: 24288 % 12 + 1 is 1, January.
  return {
    months: months.map((month) => getShortMonthName((month % 12) + 1)?.toUpperCase() ?? ''),
    cashFlow: months.map((month) => ({
      inflow: sumIn(month, 'inflow'),
      outflow: sumIn(month, 'outflow'),
    })),
  };
}

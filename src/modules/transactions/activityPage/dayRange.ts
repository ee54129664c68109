import { isThisYear } from 'date-fns/isThisYear';
import { toDateFormat } from '@/core/dates/formatDate';
import { readDate } from '@/core/dates/readDate';

/** Days are yyyy-MM-dd. */
export type DayRange = { start?: string; end?: string };

/** The first day pressed begins a range, the second ends it, whichever comes first; a third begins anew. */
export function pickDay({ start, end }: DayRange, day: string): DayRange {
  if (!start || end) return { start: day };
  return day < start ? { start: day, end: start } : { start, end: day };
}

const toLabel = (day: string): string =>
  toDateFormat(day, isThisYear(readDate(day)) ? 'st_month_sn_day' : 'st_month_sn_day_ln_year');

export const getDateFilterLabel = (start: string, end = start): string =>
  [...new Set([start, end])].map(toLabel).join(' – ');

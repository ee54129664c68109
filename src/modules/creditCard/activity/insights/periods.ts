import type { Duration } from 'date-fns';
import { endOfMonth } from 'date-fns/endOfMonth';
import { endOfWeek } from 'date-fns/endOfWeek';
import { endOfYear } from 'date-fns/endOfYear';
import { isSameMonth } from 'date-fns/isSameMonth';
import { isSameYear } from 'date-fns/isSameYear';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';
import { startOfYear } from 'date-fns/startOfYear';
import { currentDate, subFromDate } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export const SpendingInsightViewType = { WEEKLY: 0, MONTHLY: 1, YEARLY: 2 } as const;
export type ViewType = (typeof SpendingInsightViewType)[keyof typeof SpendingInsightViewType];

/** A week, month or year of the device's calendar, from its first moment to its last. */
export type SpendingInsightPeriod = { start: Date; end: Date; id: string };

type Kind = {
  name: 'week' | 'month' | 'year';
  ago: (count: number) => Duration;
  startOf: (date: Date) => Date;
  endOf: (date: Date) => Date;
  /** How many there are to look through. */
  count: number;
};

const SUNDAY_FIRST = { weekStartsOn: 0 } as const;

/** In the order of the view types. */
const KINDS: readonly [Kind, Kind, Kind] = [
  {
    name: 'week',
    ago: (weeks) => ({ weeks }),
    startOf: (date) => startOfWeek(date, SUNDAY_FIRST),
    endOf: (date) => endOfWeek(date, SUNDAY_FIRST),
    count: 52,
  },
  {
    name: 'month',
    ago: (months) => ({ months }),
    startOf: startOfMonth,
    endOf: endOfMonth,
    count: 24,
  },
  { name: 'year', ago: (years) => ({ years }), startOf: startOfYear, endOf: endOfYear, count: 5 },
];

/** The period that lies so many before the current one. */
export function getDatesInfo(offset: number, viewType: ViewType): SpendingInsightPeriod {
  const { ago, startOf, endOf } = KINDS[viewType];
  const day = subFromDate(currentDate(), ago(offset));
  const [start, end] = [startOf(day), endOf(day)];
  return { start, end, id: generateId(start, end) };
}

const generateId = (...ends: Date[]) =>
  ends.map((date) => toDateFormat(date, 'ln_month_ln_day_ln_year_dashes')).join('-');

/** All that can be looked through, up to the current one. */
export const getPeriods = (viewType: ViewType): SpendingInsightPeriod[] =>
  Array.from({ length: KINDS[viewType].count }, (_, offset) =>
    getDatesInfo(offset, viewType),
  ).reverse();

export function getSpendInsightsPeriodText(viewType: ViewType, isLowerCase = false): string {
  const text = templateTs1(KINDS[viewType].name);
  return isLowerCase ? text.toLowerCase() : text;
}

/** Says no month and no year twice. */
export function formatHeaderTitle({ start, end }: Omit<SpendingInsightPeriod, 'id'>): string {
  const isOneYear = isSameYear(start, end);
  const from = toDateFormat(start, isOneYear ? 'st_month_sn_day' : 'st_month_sn_day_ln_year');
  const to = toDateFormat(
    end,
    isSameMonth(start, end) ? 'sn_day_ln_year' : 'st_month_sn_day_ln_year',
  );
  return `${from} - ${to}`;
}

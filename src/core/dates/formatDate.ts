import { format } from 'date-fns/format';
import { isSameMonth } from 'date-fns/isSameMonth';
import { isSameYear } from 'date-fns/isSameYear';
import { isValid } from 'date-fns/isValid';
import { currentDate } from './dateArithmetic';
import { type DateInput, readDate, toDateInLocalTimezone } from './readDate';

/**
 * How dates are written, by a key that names the parts in their order: l(ong) or s(hort), t(ext) or
 * n(umber), and the unit. "lex" makes the day before it ordinal.
 */
const DATE_PATTERNS = {
  ln_year_ln_month_ln_day: 'yyyy-MM-dd',
  st_month_sn_day: 'MMM d',
  st_month_sn_day_ln_year: 'MMM d, yyyy',
  st_month_sn_day_lex: 'MMM do',
  lt_month_sn_day: 'MMMM d',
  lt_month_sn_day_ln_year: 'MMMM d, yyyy',
  lt_month_sn_day_lex: 'MMMM do',
  lt_month_sn_day_lex_ln_year: 'MMMM do, yyyy',
  sn_day_lex: 'do',
  sn_day_ln_year: 'd, yyyy',
  lt_day: 'EEEE',
  lt_day_lt_month_sn_day_ln_year: 'EEEE, MMMM d, yyyy',
  st_day_st_month_sn_day: 'EEE, MMM d',
  st_day_lt_month_sn_day: 'EEE, MMMM d',
  st_month: 'MMM',
  st_month_ln_year: 'MMM yyyy',
  lt_month_ln_year: 'MMMM yyyy',
  ln_month_ln_day_sn_year: 'MM/dd/yy',
  ln_month_ln_day_ln_year: 'MM/dd/yyyy',
  ln_month_ln_day_ln_year_dashes: 'MM-dd-yyyy',
  l_time: 'h:mm a',
  iso_with_timezone: "yyyy-MM-dd'T'HH:mm:ssXXX",
} as const;

export type DatePatternKey = keyof typeof DATE_PATTERNS;

/** The moment as the device's clock and calendar show it; empty for what is no date. */
export function toDateFormat(value: DateInput, pattern: DatePatternKey): string {
  const date = readDate(value);
  return isValid(date) ? format(date, DATE_PATTERNS[pattern]) : '';
}

/** Due dates, start dates and the like: the day the back end names, whatever the device's time zone. */
export const toDateFormatInLocalTimezone = (value: DateInput, pattern: DatePatternKey): string =>
  toDateFormat(toDateInLocalTimezone(value), pattern);

export const toDateAndTimeFormat = (value: DateInput, pattern: DatePatternKey): string =>
  [toDateFormat(value, pattern), toDateFormat(value, 'l_time')].filter(Boolean).join(' at ');

export const formatDateHideCurrentYearInLocalTimezone = (value: DateInput): string =>
  toDateFormatInLocalTimezone(
    value,
    isSameYear(toDateInLocalTimezone(value), currentDate())
      ? 'st_month_sn_day'
      : 'st_month_sn_day_ln_year',
  );

/** "June 3rd - 9th", or with both months where they differ. */
export function formatDateRangeInLocalTimezone(start: DateInput, end: DateInput): string {
  const inOneMonth = isSameMonth(toDateInLocalTimezone(start), toDateInLocalTimezone(end));
  const from = toDateFormatInLocalTimezone(start, 'lt_month_sn_day_lex');
  const to = toDateFormatInLocalTimezone(end, inOneMonth ? 'sn_day_lex' : 'lt_month_sn_day_lex');
  return `${from} - ${to}`;
}

export const getMonthDayShortenedFromDate = (value: DateInput): string =>
  toDateFormatInLocalTimezone(value, 'st_month_sn_day');

/** "1990-12-31" as the date-of-birth field shows it: "12/31/1990". */
export const formatApiDateToInput = (day: string): string =>
  toDateFormat(day, 'ln_month_ln_day_ln_year');

export const getDayOfWeek = (value: DateInput): string => toDateFormat(value, 'lt_day');

/** What follows the day's number: "st", "nd", "rd" or "th". */
export const getOrdinalSuffix = (value: DateInput): string =>
  toDateFormat(value, 'sn_day_lex').replace(/\d/g, '');

export const months = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];
export const monthsShortFormat = months.map((name) => name.slice(0, 3));

/** Takes the month's number, 1 to 12. */
export const getMonthName = (month: number) => months[month - 1];
export const getShortMonthName = (month: number) => monthsShortFormat[month - 1];

/** The month a statement belongs to, whatever the device's time zone. */
export const getUTCMonth = (value: DateInput) => months[new Date(value).getUTCMonth()];

export const toDateFormatInLocalTimezoneV2 = toDateFormatInLocalTimezone;
export const formatDateHideCurrentYearInLocalTimezoneV2 = formatDateHideCurrentYearInLocalTimezone;
export const formatDateRangeInLocalTimezoneV2 = formatDateRangeInLocalTimezone;
export const getMonthDayShortenedFromDateV2 = getMonthDayShortenedFromDate;

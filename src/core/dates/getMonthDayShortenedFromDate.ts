import type { DateInput } from './readDate';
import { toDateFormatInLocalTimezone } from './toDateFormatInLocalTimezone';

export const getMonthDayShortenedFromDate = (value: DateInput): string =>
  toDateFormatInLocalTimezone(value, 'st_month_sn_day');

export const getMonthDayShortenedFromDateV2 = getMonthDayShortenedFromDate;

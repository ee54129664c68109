import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { nameNearDay } from '@/core/dates/nameNearDay';
import { toDateInLocalTimezone } from '@/core/dates/readDate';

/** The day that the provider promises: "Today", "Tomorrow", "Wed, Dec 30". */
export const nameArrival = (date: string): string =>
  nameNearDay(toDateInLocalTimezone(date)) ??
  toDateFormatInLocalTimezone(date, 'st_day_st_month_sn_day');

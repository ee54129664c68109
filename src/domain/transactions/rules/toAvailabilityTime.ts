import { toDateFormat } from '@/core/dates/formatDate';
import { getShortTimeZoneName } from '@/core/dates/timeZone';

/** When held money is free, as the variables of a text that says so. */
export const toAvailabilityTime = (moment: string) => ({
  date: toDateFormat(moment, 'lt_month_sn_day_lex'),
  timeWithZone: `${toDateFormat(moment, 'l_time')} ${getShortTimeZoneName()}`.trim(),
});

import { isThisYear } from 'date-fns/isThisYear';
import type { DateInput } from './readDate';
import { toDateFormatInLocalTimezone } from './toDateFormatInLocalTimezone';
import { toDateInLocalTimezone } from './toDateInLocalTimezone';

export const formatDateHideCurrentYearInLocalTimezone = (value: DateInput): string =>
  toDateFormatInLocalTimezone(
    value,
    isThisYear(toDateInLocalTimezone(value)) ? 'st_month_sn_day' : 'st_month_sn_day_ln_year',
  );

export const formatDateHideCurrentYearInLocalTimezoneV2 = formatDateHideCurrentYearInLocalTimezone;

import { isSameMonth } from 'date-fns/isSameMonth';
import type { DateInput } from './readDate';
import { toDateFormatInLocalTimezone } from './toDateFormatInLocalTimezone';
import { toDateInLocalTimezone } from './toDateInLocalTimezone';

/** "June 3rd - 9th", or with both months where they differ. */
export function formatDateRangeInLocalTimezone(start: DateInput, end: DateInput): string {
  const inOneMonth = isSameMonth(toDateInLocalTimezone(start), toDateInLocalTimezone(end));
  const from = toDateFormatInLocalTimezone(start, 'lt_month_sn_day_lex');
  const to = toDateFormatInLocalTimezone(end, inOneMonth ? 'sn_day_lex' : 'lt_month_sn_day_lex');
  return `${from} - ${to}`;
}

export const formatDateRangeInLocalTimezoneV2 = formatDateRangeInLocalTimezone;

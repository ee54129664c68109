import { toDateFormat } from '@/core/dates/formatDate';
import { parseToLocalDate } from '@/core/dates/readDate';

/** The day that the bill names, wherever the device is; nothing for what is no date. */
export function formatCreditCardDueDate(day?: string): string | undefined {
  const date = day ? parseToLocalDate(day) : undefined;
  return date && toDateFormat(date, 'st_month_sn_day');
}

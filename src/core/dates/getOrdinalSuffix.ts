import type { DateInput } from './readDate';
import { toDateFormat } from './toDateFormat';

/** What follows the day's number: "st", "nd", "rd" or "th". */
export const getOrdinalSuffix = (value: DateInput): string =>
  toDateFormat(value, 'sn_day_lex').replace(/\d/g, '');

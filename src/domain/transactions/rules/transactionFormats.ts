import { DateInTimezone } from '@/core/dates/DateInTimezone';
import {
  toDateAndTimeFormat,
  toDateFormat,
  toDateFormatInLocalTimezone,
} from '@/core/dates/formatDate';
import { isDateNaN } from '@/core/dates/readDate';
import { safeToCurrencyFormat, toFormatValuePattern } from '@/core/format/currency';

/** Money that came in has a plus, where the reader must tell it from money that went out. */
export const toTransactionAmount = (amount: number, isDebit: boolean, hasPlusSign = true): string =>
  safeToCurrencyFormat({
    value: Math.abs(amount),
    symbol: isDebit || !hasPlusSign ? '$' : '+$',
  });

export const toTransactionDetailsDate = (date: string): string =>
  toDateAndTimeFormat(date, 'st_month_sn_day_ln_year');

/** Equal texts are the same day. */
export const toTransactionDetailsDateNoTime = (date: string): string =>
  toDateFormatInLocalTimezone(date, 'st_month_sn_day_ln_year');

/** The day on which something that travels by mail arrives, which is the same everywhere. */
export const toUTCArrivalDate = (date: string, hasYear = false): string =>
  isDateNaN(date)
    ? ''
    : toDateFormat(
        new DateInTimezone(Date.parse(date), 'UTC'),
        hasYear ? 'st_month_sn_day_ln_year' : 'st_day_st_month_sn_day',
      );

/** The percentage itself, such as 4.25 or "4.250". */
export const toPercent = (percentage: number | string): string =>
  `${toFormatValuePattern(Number(percentage))}%`;

/** Of a fraction: 0.05 is "5". */
export const toWholePercentage = (fraction: number): string => String(Math.round(fraction * 100));

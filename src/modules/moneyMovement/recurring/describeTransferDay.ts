/*
 * Picks the words for a transfer's day: the direct deposit text, today, tomorrow, or else a
 * formatted date.
 */
import { addToDate, currentDate, isSameYearMonthDay } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TRANSFER_FREQUENCY, type TransferFrequency } from '@/domain/banking/endpoints';
import './strings';

/** When a recurring transfer is made; nobody knows on which day a paycheck comes. */
export function describeTransferDay(frequency: TransferFrequency, day: Date): string {
  // Must come before the date checks: withFrequency sets today as the start date for this
  // frequency, which would otherwise read as "today".
  if (frequency === TRANSFER_FREQUENCY.UponDirectDeposit) {
    return templateTs1('recurringTransferNextDirectDeposit');
  }
  const today = currentDate();
  if (isSameYearMonthDay(day, today)) return templateTs1('today');
  if (isSameYearMonthDay(day, addToDate(today, { days: 1 }))) return templateTs1('tomorrow');
  return toDateFormat(day, 'st_month_sn_day_ln_year');
}

/*
 * Words the due date of a credit builder payment from the pocket's payment summary. The
 * description prefers a count of days and falls back on the scheduled date, which is an empty text
 * when the summary has no date.
 */
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import { dueInDaysLabel, pastDueLabel } from '@/domain/loans/loanDueDates';
import type { CreditBuilderPocket } from './endpoints';
import './strings';

export function getCreditBuilderScheduledDueDate(pocket: CreditBuilderPocket): string {
  const { due_date, due_status } = pocket.credit_builder_payment_summary ?? {};
  if (!due_date) return '';
  const pattern = due_status === 'DUE' ? 'st_month_sn_day_lex' : 'lt_month_sn_day_lex';
  return templateTs1('cbNextPaymentDue', { date: toDateFormatInLocalTimezone(due_date, pattern) });
}

/** When the next payment is due, or for how long it has been. */
export function getCreditBuilderDueDateDescription(pocket: CreditBuilderPocket): string {
  const { due_status, due_payment_offset_days: days = 0 } =
    pocket.credit_builder_payment_summary ?? {};
  if (due_status === 'OVERDUE') return pastDueLabel(days);
  // dueInDaysLabel may have no words for a count; then, as for a status other than DUE, the date
  // is shown instead.
  return (
    (due_status === 'DUE' ? dueInDaysLabel(days) : undefined) ??
    getCreditBuilderScheduledDueDate(pocket)
  );
}

/** "today", "tomorrow", "in 3 days". */
export function getAutoPayDueInDaysFormat(days = 0): string {
  // No count reads as 0, thus today, and so does a negative one.
  if (days <= 0) return templateTs1('creditBuilderDueToday');
  if (days === 1) return templateTs1('creditBuilderDueTomorrow');
  return templateTs1('creditBuilderDueInDays', { days: String(days) });
}

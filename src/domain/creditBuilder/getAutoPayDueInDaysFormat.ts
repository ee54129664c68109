/*
 * Words a count of days: 0, a negative or none gives today, 1 tomorrow, 3 the text that takes the
 * number.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** "today", "tomorrow", "in 3 days". */
export function getAutoPayDueInDaysFormat(days = 0): string {
  if (days <= 0) return templateTs1('creditBuilderDueToday');
  if (days === 1) return templateTs1('creditBuilderDueTomorrow');
  return templateTs1('creditBuilderDueInDays', { days: String(days) });
}

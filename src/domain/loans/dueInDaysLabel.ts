import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Later payments are told by their date. */
const LAST_COUNTED_DAY = 5;

/** When a payment is due, in days; nothing for one that is told by its date. */
export function dueInDaysLabel(days: number, isInSentence = false): string | undefined {
  if (days === 0) return templateTs1('dueDateLabelToday');
  if (days === 1) return templateTs1('dueDateLabelSingular');
  if (days > LAST_COUNTED_DAY) return undefined;
  return templateTs1(isInSentence ? 'dueDateInDaysLowercaseLabel' : 'dueDateInDaysLabel', {
    days: String(days),
  });
}

export function pastDueLabel(days: number, isInSentence = false): string {
  if (days === 1) return templateTs1('dueDatePastLabelSingular');
  return templateTs1(isInSentence ? 'dueDatePastLabelLowercase' : 'dueDatePastLabel', {
    days: String(days),
  });
}

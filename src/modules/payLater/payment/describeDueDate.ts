import type { DueNote } from '@/components/paySheet/PaySheetTitle';
import { formatDateHideCurrentYearInLocalTimezone } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayLaterLoan } from '@/domain/payLater/endpoints';
import {
  getIsLoanDelinquent,
  getIsLoanInDebtCollection,
  getIsLoanRolledOver,
} from '@/domain/payLater/payLaterRules';
import './strings';

/** By when the loan's next payment is due, or for how long it has been. */
export function describeDueDate(loan?: PayLaterLoan): DueNote | undefined {
  if (getIsLoanInDebtCollection(loan)) {
    return { text: templateTs1('paymentSheetMakeAPaymentSubtitlePastDueNow'), isPastDue: true };
  }
  const date = loan?.due_date && formatDateHideCurrentYearInLocalTimezone(loan.due_date);
  if (getIsLoanDelinquent(loan)) {
    return {
      text: describePastDue(loan?.days_past_due, getIsLoanRolledOver(loan) && date),
      isPastDue: true,
    };
  }
  return date
    ? { text: templateTs1('paymentSheetMakeAPaymentSubtitle', { date }), isPastDue: false }
    : undefined;
}

function describePastDue(days = 0, rolledOverTo?: string | false): string {
  if (rolledOverTo) return templateTs1('paymentSheetRolledOver', { date: rolledOverTo });
  if (days === 0) return templateTs1('paymentSheetPastDueToday');
  return days === 1
    ? templateTs1('paymentSheetPastDueSingular')
    : templateTs1('paymentSheetPastDue', { days });
}

import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/banking/endpoints/loanPocketTypes';
import { getShortFormPosLoanScheduledDueDate } from '@/domain/loans/loanDueDates';
import { getIsLoanPaused } from '@/domain/loans/loanRules';
import { getHighestPaymentPriorityPosLoanPocket } from '@/domain/loans/paymentPriority';
import '../strings';

/** Until when payments are paused, by the loan that has to be paid first after that. */
export function pausedLoansNotice(pausedLoans: LoanPocket[]) {
  const loan = getHighestPaymentPriorityPosLoanPocket(pausedLoans) ?? pausedLoans[0];
  const pausedUntil = getIsLoanPaused(loan) ? loan?.pos_loan_terms?.paused_until_date : undefined;
  if (!loan || !pausedUntil) return undefined;
  const dueDate = getShortFormPosLoanScheduledDueDate(loan);
  return {
    header: templateTs1('posMultiLoanPausedBulletinHeader', {
      numberOfLoans: String(pausedLoans.length),
      date: toDateFormatInLocalTimezone(pausedUntil, 'st_month_sn_day'),
    }),
    subheader: dueDate
      ? templateTs1('posMultiLoanPausedBulletinSubHeader', { date: dueDate })
      : undefined,
  };
}

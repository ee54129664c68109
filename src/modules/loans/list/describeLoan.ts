import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/banking/endpoints/loanPocketTypes';
import { getPosLoanBalanceWithAccruedInterest } from '@/domain/loans/loanBalance';
import { getPosLoanDueDateDescription } from '@/domain/loans/loanDueDates';
import { getIsLoanPaused, isOverdue, isPaidInFull } from '@/domain/loans/loanRules';
import '../strings';

type LoanDescription = { status: string; isLate: boolean; amount?: number };

const day = (date: string) => toDateFormatInLocalTimezone(date, 'st_month_sn_day_ln_year');

/** What a list says of a loan: when it is due and what is left, or when it was paid and what it was. */
export function describeLoan(loan: LoanPocket): LoanDescription {
  const { pos_loan_terms: terms, loan_payment_summary: summary } = loan;
  if (isPaidInFull(loan)) {
    const date = summary?.paid_in_full_date;
    return {
      status: date
        ? templateTs1('loansPaidOffOn', { date: day(date) })
        : templateTs1('posLoanPaidInFull'),
      isLate: false,
      amount: terms?.total_disbursement_amount,
    };
  }
  const amount = getPosLoanBalanceWithAccruedInterest(loan);
  if (getIsLoanPaused(loan)) {
    const date = terms?.paused_until_date ?? '';
    return { status: templateTs1('loansPausedUntil', { date: day(date) }), isLate: false, amount };
  }
  if (!terms?.is_fully_settled) {
    return { status: templateTs1('posLoanYourLoanIsProcessing'), isLate: false, amount };
  }
  return { status: getPosLoanDueDateDescription(loan), isLate: isOverdue(loan), amount };
}

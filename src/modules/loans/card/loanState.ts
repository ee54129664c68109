import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { getPosLoanDueDateDescription, pastDueLabel } from '@/domain/loans/loanDueDates';
import {
  amountDueOf,
  findNearestDueDate,
  getClosestDuePosLoanPocket,
  getIsLoanPaused,
  getOldestOverduePosLoanPocket,
  isOverdue,
  receivableOf,
} from '@/domain/loans/loanRules';
import {
  getLoanStatus,
  isLoanPaused,
  isMultiLoanDelinquent,
  isSingleLoanDelinquent,
  LoanStatus,
} from '@/domain/loans/loanStatus';
import './strings';

export type LoanState = {
  /** The loan to look at first: the latest, then the one due soonest of those that the customer pays. */
  loan: LoanPocket;
  status: LoanStatus;
  /** Dollars that this loan asks for now. */
  amount: number;
  isMultiLoan: boolean;
};

/** Where the customer stands with loans that are still being paid back; nothing without any. */
export function summarizeLoans(loans: LoanPocket[]): LoanState | undefined {
  const running = loans.filter((loan) => !getIsLoanPaused(loan));
  const candidates = running.length > 0 ? running : loans;
  const loan =
    getOldestOverduePosLoanPocket(candidates) ??
    // One that pays itself may come sooner, but would hide what nobody pays.
    getClosestDuePosLoanPocket(candidates.filter(({ auto_pay }) => !auto_pay)) ??
    getClosestDuePosLoanPocket(candidates) ??
    findNearestDueDate(candidates) ??
    candidates[0];
  if (!loan) return undefined;
  const amount = amountDueOf(loan);
  const isMultiLoan = loans.length > 1;
  const status = getLoanStatus({
    ...loan,
    due_payment_amount: amount,
    isMultiLoan,
    isLoanPaused: getIsLoanPaused(loan),
  });
  return { loan, status, amount, isMultiLoan };
}

export const isLate = ({ status, isMultiLoan }: LoanState): boolean =>
  isMultiLoan ? isMultiLoanDelinquent(status) : isSingleLoanDelinquent(status);

const day = (date?: string) => (date ? toDateFormatInLocalTimezone(date, 'st_month_sn_day') : '');

/**
 * By when a loan wants the amount that is due. What is late counts more than the next part, and where all
 * of it is due at once, no later day counts any more.
 */
export function describeDueDate(loan: LoanPocket): string {
  if (loan.loan_payment_summary?.due_now) return templateTs1('posLoanDueNow');
  const daysLate = receivableOf(loan)?.oldest_overdue_payment_offset_days;
  return isOverdue(loan) && daysLate ? pastDueLabel(daysLate) : getPosLoanDueDateDescription(loan);
}

/** How much is to be paid; of several loans it also says which, as they may ask for the same. */
export function getLoanAmountText({ loan, amount, isMultiLoan }: LoanState): string {
  const dollars = safeToCurrencyFormat({ value: amount });
  return isMultiLoan
    ? templateTs1('posLoanPayments', { amount: dollars, name: loan.name })
    : dollars;
}

/** When the next payment is due, or what stands in its way. */
export function getLoanLabel(state: LoanState): string {
  const { loan, status, amount } = state;
  const { due_payment_date, oldest_overdue_payment_date } = receivableOf(loan) ?? {};
  const date = day(due_payment_date ?? loan.loan_payment_summary?.next_due_date);
  if (isLoanPaused(status)) {
    return templateTs1('loansPausedUntil', { date: day(loan.pos_loan_terms?.paused_until_date) });
  }
  switch (status) {
    case LoanStatus.NothingDue:
    case LoanStatus.AutopayNothingDue:
      // All that is left may be on its way already.
      return date
        ? templateTs1('posLoanWidgetNextPaymentHeader', { date })
        : templateTs1('loansNothingDue');
    case LoanStatus.Autopay:
      return amount > 0
        ? templateTs1('paymentWillBeMade', { date, amount: getLoanAmountText(state) })
        : getPosLoanDueDateDescription(loan);
    case LoanStatus.OverdueAndDue:
    case LoanStatus.MultiloanOverdueAndDue:
      return oldest_overdue_payment_date
        ? templateTs1('posLoanOverdueLatePayment', { date: day(oldest_overdue_payment_date) })
        : getPosLoanDueDateDescription(loan);
    default:
      return describeDueDate(loan);
  }
}

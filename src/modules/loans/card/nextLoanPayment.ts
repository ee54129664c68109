import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/banking/endpoints/loanPocketTypes';
import { getPosLoanDueDateDescription } from '@/domain/loans/loanDueDates';
import { getIsLoanPaused, isOverdue, receivableOf } from '@/domain/loans/loanRules';
import { getHighestPaymentPriorityPosLoanPocket } from '@/domain/loans/paymentPriority';
import '../strings';

type NextPayment = {
  label: string;
  /** How much, or else for which of several loans. */
  value?: string;
  isLate: boolean;
};

const nextDueDate = ({ loan_payment_summary }: LoanPocket) =>
  loan_payment_summary?.next_due_date ?? '9999';

const dueSoonest = (loans: LoanPocket[]) =>
  [...loans].sort((one, other) => nextDueDate(one).localeCompare(nextDueDate(other)))[0];

/** What the customer has to pay first on these loans. */
export function nextLoanPayment(loans: LoanPocket[]): NextPayment {
  if (loans.length === 0) return { label: templateTs1('posLoanPaidInFull'), isLate: false };
  const running = loans.filter((loan) => !getIsLoanPaused(loan));
  const next = getHighestPaymentPriorityPosLoanPocket(running) ?? dueSoonest(running);
  if (!next) return { label: templateTs1('loansPaymentsPaused'), isLate: false };
  return {
    label: getPosLoanDueDateDescription(next) || templateTs1('loansNothingDue'),
    value: safeToCurrencyFormat({
      value: receivableOf(next)?.due_payment_amount,
      defaultValue: loans.length > 1 ? next.name : undefined,
    }),
    isLate: isOverdue(next),
  };
}

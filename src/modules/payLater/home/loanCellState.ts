import type { ColorKey } from 'vantu-ui/theme/colors';
import { formatDateHideCurrentYearInLocalTimezone } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayLaterLoan } from '@/domain/payLater/endpoints';
import { getLoanName, getLoanStatusLabel } from '@/domain/payLater/loanTexts';
import {
  getIsLoanActive,
  getIsLoanCanceled,
  getIsLoanCompleted,
  getIsLoanDelinquent,
  getIsLoanDisputed,
  getIsLoanInDebtCollection,
  getIsLoanPaused,
  getIsLoanPending,
  getLoanProgressPercentage,
  isLoanPaymentProcessing,
} from '@/domain/payLater/payLaterRules';
import './strings';

/** How a list draws a loan, with the day of the purchase where another in the list has the same name. */
export function getLoanCellState(loan: PayLaterLoan, loans = [loan]) {
  const { is_rolled_over: includesLatePayment, autopay_enabled, loan_created_at: date } = loan;
  const hasNamesake = loans.some(
    (other) => other !== loan && getLoanName(other) === getLoanName(loan),
  );
  const isPaused = getIsLoanPaused(loan);
  const isPending = getIsLoanPending(loan);
  const isPausedByLender = isPaused && !getIsLoanDisputed(loan);
  const isLate = getIsLoanDelinquent(loan);
  const asksForMoney = (isLate && !includesLatePayment) || getIsLoanInDebtCollection(loan);
  const notes = [
    hasNamesake &&
      date &&
      templateTs1('loanOverviewCellBought', {
        date: formatDateHideCurrentYearInLocalTimezone(date),
      }),
    includesLatePayment && templateTs1('loanOverviewCellLatePayment'),
    autopay_enabled && !isLate && getIsLoanActive(loan) && templateTs1('loanOverviewCellAutopay'),
  ];
  return {
    status: {
      text: getLoanStatusLabel(loan),
      color: (asksForMoney ? 'accentE' : 'contentSecondary') satisfies ColorKey as ColorKey,
    },
    note: notes.filter(Boolean).join(' · ') || undefined,
    progress: isPausedByLender ? 0 : getLoanProgressPercentage(loan.progress_percentage),
    hasRing: !getIsLoanCompleted(loan) && !getIsLoanCanceled(loan),
    hasColor: !isPausedByLender && !isPending,
    canPay: !isPending && !isPaused && !isLoanPaymentProcessing(loan),
  };
}

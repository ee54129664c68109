import type { ColorKey } from 'vantu-ui/theme/colors';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayLaterLoan } from '@/domain/payLater/endpoints';
import { getLoanDueDateDescription, getLoanStatusLabel } from '@/domain/payLater/loanTexts';
import {
  getIsLoanDelinquent,
  getIsLoanInDebtCollection,
  getIsLoanPayable,
  isLoanPaymentProcessing,
} from '@/domain/payLater/payLaterRules';
import './strings';

interface LoanDescription {
  /** What the amount is. */
  label: string;
  amount: number;
  /** By when it is to be paid, or why nothing is asked for. */
  status: string;
  statusColor?: ColorKey;
  notes: string[];
}

/** What matters most about a loan: the next payment, or else what is left. */
export function describeLoan(loan: PayLaterLoan): LoanDescription {
  const { due_amount: due = 0, remaining_balance: left, purchase_total: total, apr } = loan;
  if (!getIsLoanPayable(loan) || due <= 0) {
    return {
      label: templateTs1('loanDetailsLeftToPay'),
      amount: left,
      status: getLoanStatusLabel(loan),
      notes: [],
    };
  }
  const date = getLoanDueDateDescription(loan);
  const isLate = getIsLoanDelinquent(loan) || getIsLoanInDebtCollection(loan);
  return {
    label: templateTs1(isLate ? 'loanDetailsPastDue' : 'loanDetailsNextPayment'),
    amount: due,
    status:
      getIsLoanInDebtCollection(loan) || !date
        ? templateTs1('loanDetailsDueNow')
        : templateTs1('loanDetailsDue', { date }),
    statusColor: isLate ? 'accentE' : undefined,
    notes: [
      // With interest, what is left and what was paid don't add up to the price.
      templateTs1(apr || left > total ? 'loanDetailsLeft' : 'loanDetailsLeftOfTotal', {
        left: safeToCurrencyFormat({ value: left }),
        total: safeToCurrencyFormat({ value: total }),
      }),
      // Who has just paid shouldn't wonder whether it arrived.
      ...(isLoanPaymentProcessing(loan) ? [templateTs1('loanCardPaymentProcessingLabel')] : []),
    ],
  };
}

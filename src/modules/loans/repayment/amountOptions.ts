import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { getPosLoanDueDateDescription } from '@/domain/loans/loanDueDates';
import { amountDueOf, getPosLoanBalanceWithAccruedInterest } from '@/domain/loans/loanRules';
import './strings';

export type AmountOption = {
  key: 'due' | 'payoff' | 'other';
  description: string;
  /** When it has to be paid. */
  detail?: string;
  /** Dollars; absent where the customer says how much. */
  amount?: number;
};

/** How much can be paid: what is due first, then all that is left. */
export function getAmountOptions(loan: LoanPocket): AmountOption[] {
  const balance = getPosLoanBalanceWithAccruedInterest(loan);
  const due = Math.min(amountDueOf(loan), balance);
  const detail = due > 0 ? getPosLoanDueDateDescription(loan) : undefined;
  const isLast = due === balance;
  const options: AmountOption[] = [];
  if (due > 0 && !isLast) {
    options.push({ key: 'due', description: templateTs1('loanRepaymentDue'), detail, amount: due });
  }
  if (balance > 0) {
    const description = templateTs1('loanRepaymentPayoff');
    options.push({
      key: 'payoff',
      description,
      detail: isLast ? detail : undefined,
      amount: balance,
    });
  }
  return [...options, { key: 'other', description: templateTs1('loanRepaymentOther') }];
}

import { sumDollars } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { amountDueOf, getPosLoanBalanceWithAccruedInterest } from '@/domain/loans/loanRules';
import { describeDueDate } from '../card/loanState';
import './strings';

export type AmountOption = {
  key: 'due' | 'payoff' | 'other';
  description: string;
  /** When it has to be paid; absent for what can wait. */
  detail?: string;
  /** Dollars; absent where the customer says how much. */
  amount?: number;
};

/** Dollars left to pay once what is on its way has arrived. */
export const amountLeft = (loan: LoanPocket, onItsWay: number): number =>
  Math.max(0, sumDollars([getPosLoanBalanceWithAccruedInterest(loan), -onItsWay]));

/** How much can be paid: what is due first, then all that is left. Only the latter counts what is on its way. */
export function getAmountOptions(loan: LoanPocket, onItsWay = 0): AmountOption[] {
  const left = amountLeft(loan, onItsWay);
  if (left === 0) return [];
  const due = Math.min(amountDueOf(loan), left);
  const detail = due > 0 ? describeDueDate(loan) : undefined;
  const payoff: AmountOption = {
    key: 'payoff',
    description: templateTs1('loanRepaymentPayoff'),
    amount: left,
  };
  const other: AmountOption = { key: 'other', description: templateTs1('loanRepaymentOther') };
  if (due === 0 || due === left) return [{ ...payoff, detail }, other];
  return [
    { key: 'due', description: templateTs1('loanRepaymentDue'), detail, amount: due },
    payoff,
    other,
  ];
}

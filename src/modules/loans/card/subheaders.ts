import type { LoanPocket } from '@/domain/loans/endpoints';
import { LoanStatus } from '@/domain/loans/loanStatus';
import type { LoanState } from './loanState';

type Card = {
  loans: LoanPocket[];
  state?: LoanState;
  loanPaymentsEnabled: boolean;
  /** Dollars, as the bank tells all customers; without it there is nothing to explain. */
  lateFeeConstant?: number;
};

/** What a loans card says below its amount. */
export type Subheader =
  'paid in full' | 'restricted' | 'late fee' | 'processing' | 'remaining balance' | 'due now';

export function getLoansCardSubheader(card: Card): Subheader | undefined {
  const { loans, state, loanPaymentsEnabled, lateFeeConstant } = card;
  if (!state) return 'paid in full';
  if (!loanPaymentsEnabled && !state.isMultiLoan) return 'restricted';
  const hasLateFee = loans.some((loan) => (loan.loan_payment_summary?.late_fees ?? 0) > 0);
  if (hasLateFee && lateFeeConstant) return 'late fee';
  if (state.status === LoanStatus.Processing) return 'processing';
  if (state.isMultiLoan) return undefined;
  return state.status === LoanStatus.DueNow ? 'due now' : 'remaining balance';
}

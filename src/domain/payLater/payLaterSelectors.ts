import { createSelector } from '@reduxjs/toolkit';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { sumDollars } from '@/core/format/currency';
import type { RootState } from '@/core/store/rootReducer';
import type { PayLaterLoan } from './endpoints';
import { type PayLaterAccount, payLaterApi } from './payLaterApi';
import {
  getIsLoanActive,
  getIsLoanCanceled,
  getIsLoanCompleted,
  getIsLoanInProgress,
  getIsLoanPaused,
} from './payLaterRules';

/** Nothing before the overview is loaded. */
export const selectAllLoans = (state: RootState, account: PayLaterAccount) =>
  payLaterApi.endpoints.getLoansOverview.select(account)(state).data?.loans;

export const selectAllActiveLoans = createSelector(selectAllLoans, (loans = []) =>
  loans.filter(getIsLoanActive),
);

export const selectAllPausedLoans = createSelector(selectAllLoans, (loans = []) =>
  loans.filter(getIsLoanPaused),
);

export const selectAllFullySettledLoans = createSelector(selectAllLoans, (loans = []) =>
  loans.filter(getIsLoanCompleted),
);

/** Nothing is left to pay on them, be it because they were canceled. */
export const selectAllEndedLoans = createSelector(selectAllLoans, (loans = []) =>
  loans.filter((loan) => getIsLoanCompleted(loan) || getIsLoanCanceled(loan)),
);

/** The loan to look at first, as the account's summary names it. */
export const selectPayLaterLoanId = (state: RootState) => {
  const account = { accountId: selectLoansAccountId(state) ?? '' };
  return payLaterApi.endpoints.getLoansAccountSummary.select(account)(state).data?.loan_id;
};

export const selectAllInProgressLoans = createSelector(
  (state: RootState) => selectAllLoans(state, { accountId: selectLoansAccountId(state) ?? '' }),
  (loans = []) => loans.filter(getIsLoanInProgress),
);

const sum = (loans: PayLaterLoan[], amountOf: (loan: PayLaterLoan) => number) =>
  loans.reduce((total, loan) => total + amountOf(loan), 0);

/** In dollars. */
export const selectAllInProgressLoansBalance = createSelector(selectAllInProgressLoans, (loans) =>
  sumDollars(loans.map((loan) => loan.remaining_balance)),
);

/** How much is paid back, from 0 to 1; a large purchase counts for more than a small one. */
export const selectAllInProgressLoansPercentage = createSelector(
  selectAllInProgressLoans,
  (loans) => {
    const total = sum(loans, (loan) => loan.purchase_total);
    const paid = sum(loans, (loan) => (loan.purchase_total * loan.progress_percentage) / 100);
    return total > 0 ? Math.min(1, Math.max(0, paid / total)) : 0;
  },
);

import { LoanPayableState, type PayLaterLoan } from './endpoints';

const isIn =
  (...states: LoanPayableState[]) =>
  (loan?: PayLaterLoan) =>
    loan !== undefined && states.includes(loan.state);

const { DebtCollection, Delinquent, Normal, Paused, Pending } = LoanPayableState;

export const getIsLoanDelinquent = isIn(Delinquent);
export const getIsLoanInDebtCollection = isIn(DebtCollection);
export const getIsLoanRolledOver = (loan?: PayLaterLoan) => loan?.is_rolled_over === true;

/** Its payments run, or are about to. */
export const getIsLoanActive = isIn(Pending, Normal, Delinquent, DebtCollection);

/** Something is still owed on it, even while nothing is asked for. */
export const getIsLoanInProgress = (loan?: PayLaterLoan) =>
  getIsLoanActive(loan) || loan?.state === Paused;

/** The loan that is furthest behind. */
export const findDelinquentLoan = (loans: PayLaterLoan[] = []) =>
  loans.find(getIsLoanInDebtCollection) ??
  loans.find(getIsLoanRolledOver) ??
  loans.find(getIsLoanDelinquent);

export const findPartnerLoanIdByPLoanId = (loanId: string, loans: PayLaterLoan[]) =>
  loans.find(({ loan_id }) => loan_id === loanId)?.partner_loan_id;

/** By the name that links give it. */
export const findLoanByPartnerLoanId = (partnerLoanId: string, loans: PayLaterLoan[] = []) =>
  loans.find(({ partner_loan_id }) => partner_loan_id === partnerLoanId);

import type { PayLaterLoan } from './endpoints';
import {
  getIsLoanDelinquent,
  getIsLoanInDebtCollection,
  getIsLoanRolledOver,
} from './loanPredicates';

/** The loan that is furthest behind. */
export const findDelinquentLoan = (loans: PayLaterLoan[] = []) =>
  loans.find(getIsLoanInDebtCollection) ??
  loans.find(getIsLoanRolledOver) ??
  loans.find(getIsLoanDelinquent);

export const findPartnerLoanIdByPLoanId = (loanId: string, loans: PayLaterLoan[]) =>
  loans.find(({ loan_id }) => loan_id === loanId)?.partner_loan_id;

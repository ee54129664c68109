import { LoanPauseReason, LoanPayableState, type PayLaterLoanWithSchedule } from './endpoints';

/** The schedule isn't in lists. What isn't loaded yet has no state either. */
type Loan = PayLaterLoanWithSchedule;

const isIn =
  (...states: LoanPayableState[]) =>
  (loan?: Loan) =>
    loan !== undefined && states.includes(loan.state);

const { Cancelled, DebtCollection, Delinquent, Normal, Paused, Pending, Refunded, Settled } =
  LoanPayableState;

export const getIsLoanPending = isIn(Pending);
export const getIsLoanPaused = isIn(Paused);
const getIsLoanSettled = isIn(Settled);
export const getIsLoanDelinquent = isIn(Delinquent);
export const getIsLoanInDebtCollection = isIn(DebtCollection);

/** Its payments run, or are about to. */
export const getIsLoanActive = isIn(Pending, Normal, Delinquent, DebtCollection);

/** Nothing is left to pay, because all is paid back or the store gave it back. */
export const getIsLoanCompleted = isIn(Settled, Refunded);

/** Nothing was bought with it in the end. What was paid on it goes back. */
export const getIsLoanCanceled = isIn(Cancelled);

/** The customer can pay something on it now. */
export const getIsLoanPayable = isIn(Normal, Delinquent, DebtCollection);

/** Something is still owed on it, even while nothing is asked for. */
export const getIsLoanInProgress = (loan?: Loan) => getIsLoanActive(loan) || getIsLoanPaused(loan);

/** A payment was missed and joins the next one. Once nothing is asked for, that is past. */
export const getIsLoanRolledOver = (loan?: Loan) =>
  loan?.is_rolled_over === true && getIsLoanActive(loan);

/** The store has yet to take the purchase back. */
export const getIsLoanRefundInProcess = (loan?: Loan) =>
  getIsLoanPaused(loan) && loan?.pause_reason === LoanPauseReason.Return;

/** It is paused because the customer objects to the purchase. */
export const getIsLoanDisputed = (loan?: Loan) =>
  getIsLoanPaused(loan) &&
  (loan?.pause_reason === LoanPauseReason.Problem || loan?.pause_reason === LoanPauseReason.Return);

/** The store gave back all of the price, or some of it while the rest is still to be paid. */
export const getIsLoanRefunded = (loan?: Loan) =>
  loan?.state === Refunded ||
  (!getIsLoanCanceled(loan) &&
    (loan?.schedule ?? []).some(({ status }) => status === 'CUSTOMER_REFUNDED'));

/** The lender has let the customer off the rest. */
export const getIsLoanSettledFromHardship = (loan?: Loan) =>
  getIsLoanSettled(loan) && loan?.is_settled_from_hardship === true;

export const getIsDownpaymentLoan = (loan?: Loan) => (loan?.down_payment_amount ?? 0) > 0;

/** A payment is on its way. Of a loan that was read on its own, the schedule tells, too. */
export const isLoanPaymentProcessing = (loan?: Loan) =>
  loan?.is_payment_processing === true ||
  (loan?.schedule ?? []).some(({ status }) => status === 'SETTLEMENT_INITIATED');

export const shouldShowAutopayPaymentMethod = (loan?: Loan) =>
  loan?.autopay_enabled === true && loan.autopay_details !== undefined;

/** From 0 to 1. */
export const getLoanProgressPercentage = (percent = 0) => Math.min(1, Math.max(0, percent / 100));

/** Who is behind with a loan isn't invited to take another. */
export const LOAN_STATES_ALLOWED_TO_SHOW_PURCHASE_POWER_IN_PROGRESS: LoanPayableState[] = [
  Normal,
  Pending,
];

export const canShowPurchasePower = isIn(...LOAN_STATES_ALLOWED_TO_SHOW_PURCHASE_POWER_IN_PROGRESS);

export const hasOnlyOneLoanPurchasePowerInProgress = (loans: Loan[]) =>
  loans.filter(canShowPurchasePower).length === 1;

/** The loan that is furthest behind. */
export const findDelinquentLoan = (loans: Loan[] = []) =>
  loans.find(getIsLoanInDebtCollection) ??
  loans.find(getIsLoanRolledOver) ??
  loans.find(getIsLoanDelinquent);

export const findPartnerLoanIdByPLoanId = (loanId: string, loans: Loan[]) =>
  loans.find(({ loan_id }) => loan_id === loanId)?.partner_loan_id;

/** By the name that links give it. */
export const findLoanByPartnerLoanId = (partnerLoanId: string, loans: Loan[] = []) =>
  loans.find(({ partner_loan_id }) => partner_loan_id === partnerLoanId);

/** What a customer who asks for help may want. */
export type PayLaterTopic = 'REPORT_A_RETURN' | 'REPORT_A_PROBLEM' | 'CHAT_WITH_SUPPORT';

const REPORTS = { REPORT_A_RETURN: 'REPORT_RETURN', REPORT_A_PROBLEM: 'DISPUTE' } as const;

/** What can't be reported for a loan. As long as the loan isn't known, that is everything. */
export function shouldPayLaterLoanBeDisabled(loan: Loan | undefined, topic: PayLaterTopic) {
  if (topic === 'CHAT_WITH_SUPPORT') return false;
  return getIsLoanPending(loan) || !loan?.actions?.includes(REPORTS[topic]);
}

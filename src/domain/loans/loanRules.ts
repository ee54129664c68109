import { differenceInDays } from 'date-fns/differenceInDays';
import { currentDate } from '@/core/dates/dateArithmetic';
import { readDate } from '@/core/dates/readDate';
import type { LoanPocket, ReceivableSummary } from './endpoints';

/** The most loans that one list on the loans tab shows. */
export const LOANS_TAB_MAX_LOAN_DISPLAY = 5;

/** Loans due later than this have a payment expected, but none due soon. */
const DUE_SOON_DAYS = 10;

export const receivableOf = (pocket?: LoanPocket): ReceivableSummary | undefined =>
  pocket?.loan_payment_summary?.receivable_summary;
/** Percent. */
export const progressOf = (pocket?: LoanPocket): number =>
  pocket?.loan_payment_summary?.loan_progress_percentage ?? 0;
export const isPaidInFull = (pocket: LoanPocket): boolean =>
  pocket.loan_payment_summary?.is_paid_in_full === true;
export const isOverdue = (pocket: LoanPocket): boolean =>
  receivableOf(pocket)?.due_status === 'OVERDUE';

export const getIsLoanOverDueAndDue = (pocket: LoanPocket): boolean =>
  isOverdue(pocket) && (receivableOf(pocket)?.due_payment_amount ?? 0) > 0;
/** No payment is asked for until the day on which they resume. */
export const getIsLoanPaused = (pocket?: LoanPocket): boolean => {
  const resumesOn = pocket?.pos_loan_terms?.paused_until_date;
  return resumesOn !== undefined && readDate(resumesOn) > currentDate();
};

/** The last due date has gone by. */
export const getIsLoanOverDueAndPastMaturity = (pocket: LoanPocket): boolean =>
  isOverdue(pocket) && receivableOf(pocket)?.due_payment_date === undefined;

export const isOnlyPosLoanAnticipatedReceivableAvailable = (
  dueStatus: string | undefined,
  pocket: LoanPocket,
): boolean =>
  dueStatus === 'DUE' && (receivableOf(pocket)?.due_payment_offset_days ?? 0) > DUE_SOON_DAYS;

/** Whether a payment comes before it is due, or is more than what is due. */
export function getIsLoanPaymentEarly(
  pocket: LoanPocket,
  amount: number,
  alternativeAmount: number,
  usesAlternative: boolean,
): boolean {
  const { due_payment_date, due_payment_amount = 0 } = receivableOf(pocket) ?? {};
  if (!due_payment_date) return true;
  if ((usesAlternative ? alternativeAmount : amount) > due_payment_amount) return true;
  return differenceInDays(readDate(due_payment_date), currentDate()) > 0;
}

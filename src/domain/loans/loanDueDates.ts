import {
  type DatePatternKey,
  toDateFormat,
  toDateFormatInLocalTimezone,
} from '@/core/dates/formatDate';
import { type DateInput, toDateInLocalTimezone } from '@/core/dates/readDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from './endpoints';
import {
  getIsLoanOverDueAndDue,
  getIsLoanOverDueAndPastMaturity,
  getIsLoanPaused,
  isOnlyPosLoanAnticipatedReceivableAvailable,
  isOverdue,
  receivableOf,
} from './loanRules';
import './strings';

const SHORT = 'st_month_sn_day';
const LONG = 'lt_month_sn_day_lex';

/** When the loan's next payment is due, or for how long it has been. */
export function getPosLoanDueDateDescription(pocket: LoanPocket, isInSentence = false): string {
  const {
    due_status,
    due_payment_offset_days = 0,
    oldest_overdue_payment_offset_days = 0,
  } = receivableOf(pocket) ?? {};
  const isDueAgain = getIsLoanOverDueAndDue(pocket) && !getIsLoanOverDueAndPastMaturity(pocket);
  if (due_status === 'OVERDUE' && !isDueAgain) {
    return pastDueLabel(oldest_overdue_payment_offset_days, isInSentence);
  }
  const inDays = due_status === 'DUE' || isDueAgain;
  return (
    (inDays ? dueInDaysLabel(due_payment_offset_days, isInSentence) : undefined) ??
    scheduledDueDate(pocket, isInSentence)
  );
}

export function getShortFormPosLoanScheduledDueDate(pocket: LoanPocket): string {
  const [date] = relevantDate(pocket);
  return date ? toDateFormatInLocalTimezone(date, SHORT) : '';
}

function scheduledDueDate(pocket: LoanPocket, isInSentence: boolean): string {
  const [due, pattern = LONG] = relevantDate(pocket);
  if (!due) return '';
  const date = toDateFormatInLocalTimezone(due, pattern);
  if (isInSentence) return templateTs1('dueDate', { dueDate: date });
  const status = receivableOf(pocket)?.due_status;
  const isFarAway = isOnlyPosLoanAnticipatedReceivableAvailable(status, pocket);
  return templateTs1(isFarAway ? 'nextPaymentDue' : 'paymentDue', { date });
}

/** The date that matters for the loan now, and how the due text writes it. */
function relevantDate(pocket: LoanPocket): [date?: string, pattern?: DatePatternKey] {
  const receivable = receivableOf(pocket);
  const { due_status, due_payment_date, due_payment_amount, oldest_overdue_payment_date } =
    receivable ?? {};
  if (due_status === 'OVERDUE') {
    if (due_payment_amount && due_payment_date) return [due_payment_date, LONG];
    if (oldest_overdue_payment_date) return [oldest_overdue_payment_date, LONG];
  } else if (due_status && due_payment_date) {
    return [due_payment_date, SHORT];
  }
  return [pocket.loan_payment_summary?.next_due_date, LONG];
}

/**
 * On which day a loan pays itself next, if that is known. The day of a late payment is past, and until the store
 * has taken the money, the dates may still change.
 */
export function getNextAutopayDate(pocket: LoanPocket): string | undefined {
  if (!pocket.pos_loan_terms?.is_fully_settled) return undefined;
  if (getIsLoanPaused(pocket)) return getDueDateAfterPause(pocket);
  return isOverdue(pocket)
    ? receivableOf(pocket)?.due_payment_date
    : pocket.loan_payment_summary?.next_due_date;
}

/** When a paused loan is due next. The days that it names may be those from before, on which nothing is paid. */
export function getDueDateAfterPause(pocket: LoanPocket): string | undefined {
  const resumesOn = toDateInLocalTimezone(pocket.pos_loan_terms?.paused_until_date ?? '');
  return [receivableOf(pocket)?.due_payment_date, pocket.loan_payment_summary?.next_due_date].find(
    (date) => date !== undefined && toDateInLocalTimezone(date) >= resumesOn,
  );
}

/** Later payments are told by their date. */
const LAST_COUNTED_DAY = 5;

/** When a payment is due, in days; nothing for one that is told by its date. */
export function dueInDaysLabel(days: number, isInSentence = false): string | undefined {
  if (days === 0) return templateTs1('dueDateLabelToday');
  if (days === 1) return templateTs1('dueDateLabelSingular');
  if (days > LAST_COUNTED_DAY) return undefined;
  return templateTs1(isInSentence ? 'dueDateInDaysLowercaseLabel' : 'dueDateInDaysLabel', {
    days: String(days),
  });
}

export function pastDueLabel(days: number, isInSentence = false): string {
  if (days === 1) return templateTs1('dueDatePastLabelSingular');
  return templateTs1(isInSentence ? 'dueDatePastLabelLowercase' : 'dueDatePastLabel', {
    days: String(days),
  });
}

/** Until when the barcode of a loan can be scanned. */
export const toLoanBarcodeExpDate = (date: DateInput): string =>
  `${toDateFormat(date, 'st_month_sn_day_ln_year')} at ${toDateFormat(date, 'l_time')}`;

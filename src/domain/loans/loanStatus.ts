import type { LoanPocket } from './endpoints';

/** What a card says of a loan, or of several together. */
export const LoanStatus = {
  PaidInFull: 'PAIDINFULL',
  AutopayPaused: 'AUTOPAY_PAUSED',
  AutopayMultiloanPaused: 'AUTOPAY_MULTILOAN_PAUSED',
  Paused: 'PAUSED',
  MultiloanPaused: 'MULTILOAN_PAUSED',
  Processing: 'PROCESSING',
  DueNow: 'DUE_NOW',
  OverduePastMaturity: 'OVERDUE_PAST_MATURITY',
  OverdueAndDue: 'OVERDUE_AND_DUE',
  MultiloanOverdueAndDue: 'MULTILOAN_OVERDUE_AND_DUE',
  AutopayNothingDue: 'AUTOPAY_NOTHING_DUE',
  NothingDue: 'NOTHING_DUE',
  Autopay: 'AUTOPAY',
  MultiloanDue: 'MULTILOAN_DUE',
  PaymentDue: 'PAYMENT_DUE',
} as const;
export type LoanStatus = (typeof LoanStatus)[keyof typeof LoanStatus];

type Facts = Pick<LoanPocket, 'auto_pay' | 'pos_loan_terms' | 'loan_payment_summary'> & {
  /** Dollars to be paid now. */
  due_payment_amount: number;
  isMultiLoan: boolean;
  isLoanPaused: boolean;
};

/** What matters most comes first: nothing is asked of who has paid, or needn't pay for a while. */
export function getLoanStatus(facts: Facts): LoanStatus {
  const { auto_pay, isMultiLoan, isLoanPaused, loan_payment_summary: summary } = facts;
  const dueStatus = summary?.receivable_summary?.due_status;
  if (summary?.is_paid_in_full) return LoanStatus.PaidInFull;
  if (isLoanPaused) return pausedStatus(auto_pay !== undefined, isMultiLoan);
  if (facts.pos_loan_terms?.is_fully_settled === false) return LoanStatus.Processing;
  if (summary?.due_now) return LoanStatus.DueNow;
  if (dueStatus === 'OVERDUE') {
    if (!summary?.next_due_date) return LoanStatus.OverduePastMaturity;
    if (facts.due_payment_amount > 0) {
      return isMultiLoan ? LoanStatus.MultiloanOverdueAndDue : LoanStatus.OverdueAndDue;
    }
  }
  if (dueStatus === 'NONE') return auto_pay ? LoanStatus.AutopayNothingDue : LoanStatus.NothingDue;
  if (auto_pay) return LoanStatus.Autopay;
  return isMultiLoan ? LoanStatus.MultiloanDue : LoanStatus.PaymentDue;
}

function pausedStatus(hasAutopay: boolean, isMultiLoan: boolean): LoanStatus {
  if (hasAutopay) return isMultiLoan ? LoanStatus.AutopayMultiloanPaused : LoanStatus.AutopayPaused;
  return isMultiLoan ? LoanStatus.MultiloanPaused : LoanStatus.Paused;
}

const oneOf =
  (...statuses: LoanStatus[]) =>
  (status: LoanStatus): boolean =>
    statuses.includes(status);

export const isLoanWithAutopayOn = oneOf(
  LoanStatus.Autopay,
  LoanStatus.AutopayNothingDue,
  LoanStatus.AutopayPaused,
  LoanStatus.AutopayMultiloanPaused,
);

export const isSingleLoanDelinquent = oneOf(
  LoanStatus.OverdueAndDue,
  LoanStatus.OverduePastMaturity,
  LoanStatus.DueNow,
);
export const isMultiLoanDelinquent = oneOf(
  LoanStatus.MultiloanOverdueAndDue,
  LoanStatus.OverduePastMaturity,
);

const isSettledByItself = oneOf(
  LoanStatus.Autopay,
  LoanStatus.AutopayNothingDue,
  LoanStatus.NothingDue,
);
export const isLoanDueAndNotAutopay = (status: LoanStatus): boolean => !isSettledByItself(status);

export const isLoanPaused = oneOf(
  LoanStatus.MultiloanPaused,
  LoanStatus.Paused,
  LoanStatus.AutopayPaused,
  LoanStatus.AutopayMultiloanPaused,
);

const WORDS = 'Zero One Two Three Four Five Six Seven Eight Nine Ten'.split(' ');

/** A small number as a sentence begins with it; a larger one in digits. */
export const numberToWord = (count: number): string => WORDS[count] ?? String(count);

import type { BankingPocket, PocketAutoPay, PocketType } from './pocketTypes';

/** Dates are ISO texts; offsets are days. */
export type ReceivableSummary = {
  due_status: 'DUE' | 'OVERDUE' | 'NONE';
  due_payment_date?: string;
  due_payment_amount?: number;
  /** From today to the due date. */
  due_payment_offset_days?: number;
  oldest_overdue_payment_date?: string;
  /** Since the oldest due date that wasn't paid. */
  oldest_overdue_payment_offset_days?: number;
  overdue_payment_date?: string;
};

export type LoanPaymentSummary = {
  next_due_date?: string;
  due_now?: boolean;
  is_paid_in_full?: boolean;
  paid_in_full_date?: string;
  /** 0 to 100. */
  loan_progress_percentage?: number;
  /** What paying the loan off takes today. */
  payoff_quote_now?: number;
  late_fees?: number;
  payments_due_text?: string;
  receivable_summary?: ReceivableSummary;
};

export type PosLoanTerms = {
  /** The store has taken the money. */
  is_fully_settled?: boolean;
  is_canceled?: boolean;
  pre_settlement_balance?: number;
  credit_limit?: number;
  total_disbursement_amount?: number;
  /** Percent. */
  apr?: number;
  duration_text?: string;
  customer_facing_loan_id?: string;
  /** While payments are paused: when they resume. */
  paused_until_date?: string;
};

/** A purchase paid later. */
export type LoanPocket = BankingPocket & {
  type: typeof PocketType.PosLoan;
  auto_pay?: PocketAutoPay;
  pos_loan_terms?: PosLoanTerms;
  loan_payment_summary?: LoanPaymentSummary;
};

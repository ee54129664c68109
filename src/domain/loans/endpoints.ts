import type { TermsReference } from '@/core/onboarding/OnboardingApplication';
import type { BankingPocket, PocketAutoPay, PocketType } from '@/domain/banking/endpoints';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';

/** Dates are ISO texts; offsets are days. Amounts leave out what is on its way from other banks. */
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
  /** Dollars of all payments that are late, where the back end tells; `due_payment_amount` is the one to come. */
  overdue_payment_amount?: number;
};

export type LoanPaymentSummary = {
  next_due_date?: string;
  due_now?: boolean;
  is_paid_in_full?: boolean;
  paid_in_full_date?: string;
  /** 0 to 100. */
  loan_progress_percentage?: number;
  /** What paying the loan off takes today. Money counts only once it has arrived. */
  payoff_quote_now?: number;
  late_fees?: number;
  payments_due_text?: string;
  receivable_summary?: ReceivableSummary;
};

type PosLoanTerms = {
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

/**
 * A purchase paid later, which the bank keeps as a pocket. The loans of the pay-later service aren't
 * pockets: see `payLater`.
 */
export type LoanPocket = BankingPocket & {
  type: typeof PocketType.PosLoan;
  auto_pay?: PocketAutoPay;
  pos_loan_terms?: PosLoanTerms;
  loan_payment_summary?: LoanPaymentSummary;
};

/** The number with which a loan is spent in a store. */
export type PosLoanVpanStatus = {
  status: 'PENDING' | 'READY' | 'USED' | 'EXPIRED';
  /** Shown as a barcode. */
  grovane_card_reference_id?: string;
  grovane_card_reference_id_expiration?: string;
  /** Dollars. */
  credit_limit?: number;
};

export type LoanDisclosure = { name: string; url: string; accepted_date?: string };

export type LoanActivityItem = {
  category: string;
  description: string;
  /** Payments to come have theirs in the future. */
  date: string;
  details?: {
    transaction?: TransactionListTransaction;
    related_transaction?: TransactionListTransaction;
  };
};

/** Dollars a customer may spend on pay-later purchases. */
export type LoanSpendingPower = { spending_power: number; expiration_date?: string };

/** "UNKNOWN" and "PENDING" say nothing of whether the card was charged. */
export type CardLoanPaymentStatus =
  'PENDING' | 'COMPLETED' | 'FAILED' | 'NETWORK_DECLINE' | 'UNKNOWN';

/** How payments that are made by themselves are set up. The bank spells these unlike its other codes. */
export const PaymentSourceType = {
  LinkedAccount: 'LinkedAccount',
  Pocket: 'Pocket',
  WalletDevice: 'WalletDevice',
} as const;
export type PaymentSourceType = (typeof PaymentSourceType)[keyof typeof PaymentSourceType];

export const AmountType = { MinimumPayment: 'MINIMUM_PAYMENT', Custom: 'CUSTOM' } as const;
export type AmountType = (typeof AmountType)[keyof typeof AmountType];

export const ScheduleType = { DueDate: 'DUE_DATE' } as const;
export type ScheduleType = (typeof ScheduleType)[keyof typeof ScheduleType];

export type PocketAutopay = {
  pocket_id: string;
  payment_source: PaymentSourceType;
  payment_source_id: string;
  amount_type: { type: AmountType; amount?: number };
  schedule_type: ScheduleType;
  /** Of the agreement that the customer has just accepted. */
  tc_version: TermsReference['version'];
};

/** Commands that let a loan pay itself, by their `command_name`. */
export type LoanAutopayCommands = {
  ENABLE_POCKET_AUTOPAY(autopay: PocketAutopay): void;
  UPDATE_POCKET_AUTOPAY(autopay: PocketAutopay): void;
  DISABLE_POCKET_AUTOPAY(pocket: { pocket_id: string }): void;
};

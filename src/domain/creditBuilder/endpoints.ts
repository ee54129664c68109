import type { BankingPocket, PocketAutoPay, PocketType } from '@/domain/banking/endpoints';
import type { PaymentSourceType, PocketAutopay } from '@/domain/loans/endpoints';

type PaymentSummary = {
  due_status?: 'DUE' | 'OVERDUE' | 'NONE';
  due_date?: string;
  /** Until the due date, or past it once the payment is overdue. */
  due_payment_offset_days?: number;
  payments_remaining?: number;
  admin_fee_due?: number;
  monthly_fee_due?: number;
  /** Dollars, less what is on its way from other banks. */
  minimum_amount_due?: number;
  /** All that can still be paid, counted in the same way, where the back end tells. */
  remaining_amount?: number;
};

/** An account outside the credit builder that pays it, or is paid from it. */
type OtherAccount = { payment_source: PaymentSourceType; payment_source_id: string };

/** Money can be sent to it as to any pocket. */
export type CreditBuilderPocket = BankingPocket & {
  type: typeof PocketType.CreditBuilderV2;
  creation_date?: string;
  auto_pay?: PocketAutoPay;
  /** What a payment made by itself may take, where the back end tells. */
  auto_pay_limits?: { minimum_amount: number; maximum_amount: number };
  /** Where the money saved here goes in the end, where the back end tells. */
  payout_destination?: OtherAccount;
  set_aside_funds?: { is_eligible?: boolean; amount?: number };
  credit_builder_payment_summary?: PaymentSummary;
  /** The last one, for an account that has none any more. */
  credit_builder_payment_summary_snapshot?: Pick<
    PaymentSummary,
    'payments_remaining' | 'due_date'
  > & { as_of_date?: string };
  credit_builder_loan_terms?: {
    loan_status?: 'ACTIVE' | 'CANCELED' | 'COMPLETED';
    installments?: number;
    cancellation_reason?: string;
    maturity_date?: string;
    is_admin_fee_processed?: boolean;
    /** Of the money saved in the account, once it is closed. */
    payout_status?: 'PENDING' | 'COMPLETED' | 'FAILED';
    customer_facing_loan_id?: string;
    accepted_date?: string;
  };
};

/** The newest message about the account. */
export type CreditBuilderActivityCard = {
  headline?: string;
  message?: string;
  message_type?: string;
};

export type CreditBuilderAutopay = PocketAutopay;
export type PayoutDestination = OtherAccount & { pocket_id: string };

/** Commands about an account that is open, by their `command_name`. */
export type CreditBuilderCommands = {
  ENABLE_CREDIT_BUILDER_AUTOPAY(autopay: CreditBuilderAutopay): void;
  UPDATE_CREDIT_BUILDER_AUTOPAY(autopay: CreditBuilderAutopay): void;
  DISABLE_CREDIT_BUILDER_AUTOPAY(pocket: { pocket_id: string }): void;
  SET_LOAN_PAYOUT_DESTINATION(destination: PayoutDestination): void;
  /** Moves the sum that is offered into a new savings goal. */
  SET_ASIDE_FUNDS(funds: {
    credit_builder_pocket_id: string;
    set_aside_funds_payment_source_id: string;
    set_aside_amount: number;
  }): void;
};

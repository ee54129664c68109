import type { BankingPocket, PocketAutoPay, PocketType } from '@/domain/banking/endpoints';

type PaymentSummary = {
  due_status?: 'DUE' | 'OVERDUE' | 'NONE';
  due_date?: string;
  /** Until the due date, or past it once the payment is overdue. */
  due_payment_offset_days?: number;
  payments_remaining?: number;
  admin_fee_due?: number;
  monthly_fee_due?: number;
  minimum_amount_due?: number;
};

/** Money can be sent to it as to any pocket. */
export type CreditBuilderPocket = BankingPocket & {
  type: typeof PocketType.CreditBuilderV2;
  creation_date?: string;
  auto_pay?: PocketAutoPay;
  /** What a payment made by itself may take. */
  auto_pay_limits?: { minimum_amount: number; maximum_amount: number };
  set_aside_funds?: { is_eligible: boolean; amount: number };
  credit_builder_payment_summary?: PaymentSummary;
  /** The last one, for an account that has none any more. */
  credit_builder_payment_summary_snapshot?: Pick<
    PaymentSummary,
    'payments_remaining' | 'due_date'
  > & { as_of_date?: string };
  credit_builder_loan_terms?: {
    loan_status: 'ACTIVE' | 'CANCELED' | 'COMPLETED';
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

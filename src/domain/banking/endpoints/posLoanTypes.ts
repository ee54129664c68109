import type { TransactionListTransaction } from '@/domain/transactions/TransactionListTransaction';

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

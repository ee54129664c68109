/** What the pay-later service answers for an account, below `POS_LOAN_BASE_URL`. */
export const PAY_LATER_PATHS = {
  ACCOUNT_SUMMARY: '/accounts/:accountId/summary',
  PURCHASE_POWER: '/accounts/:accountId/purchase-power',
  LOANS_OVERVIEW: '/accounts/:accountId/loans',
  LOAN: '/accounts/:accountId/loans/:loanId',
} as const;

/** A purchase that the lending partner has paid for. Amounts are dollars. */
export type PayLaterLoan = {
  loan_id: string;
  account_id: string;
  /** What the partner calls it, and links name it by. */
  partner_loan_id?: string;
  loan_name: string;
  state: LoanPayableState;
  /** Why nothing is asked for at present. */
  pause_reason?: LoanPauseReason;
  /** A missed payment has been added to the next one. */
  is_rolled_over: boolean;
  purchase_total: number;
  remaining_balance: number;
  /** From 0 to 100. */
  progress_percentage: number;
};

export type LoansAccountSummary = {
  /** A hidden account has nothing left to show. */
  state: 'ACTIVE' | 'HIDDEN';
};

/** Dollars that the customer may still spend. */
export type PurchasePower = { purchase_power?: number };

export type LoansOverview = {
  /** The items are named by their ids. */
  pagination: { total: number; count: number; first_item?: string; last_item?: string };
  loans: PayLaterLoan[];
};

/** What the pay-later service answers of a customer who may apply, below `POS_LOAN_BASE_URL`. */
export const POS_LOAN_ONBOARDING_PATHS = {
  /** Takes `user_id`. */
  FEATURES: '/features',
} as const;

/** By the feature's name. */
export type PosLoanFeatures = Record<string, 'AVAILABLE' | 'UNAVAILABLE'>;

export const LoanPauseReason = {
  Other: 'OTHER',
  Problem: 'PROBLEM',
  Return: 'RETURN',
} as const;
export type LoanPauseReason = (typeof LoanPauseReason)[keyof typeof LoanPauseReason];

export const LoanPayableState = {
  Cancelled: 'CANCELLED',
  DebtCollection: 'DEBT_COLLECTION',
  Delinquent: 'DELINQUENT',
  Hidden: 'HIDDEN',
  Normal: 'NORMAL',
  Paused: 'PAUSED',
  Pending: 'PENDING',
  Refunded: 'REFUNDED',
  Settled: 'SETTLED',
} as const;
export type LoanPayableState = (typeof LoanPayableState)[keyof typeof LoanPayableState];

export const LoanActivityItemStatus = {
  AmountUpdated: 'AMOUNT_UPDATED',
  CustomerRefunded: 'CUSTOMER_REFUNDED',
  DisputeUpdated: 'DISPUTE_UPDATED',
  OverduePayment: 'OVERDUE_PAYMENT',
  SettlementConfirmed: 'SETTLEMENT_CONFIRMED',
  SettlementInitiated: 'SETTLEMENT_INITIATED',
  SettlementRejected: 'SETTLEMENT_REJECTED',
  UpcomingPayment: 'UPCOMING_PAYMENT',
  RolledOverPayment: 'ROLLEDOVER_PAYMENT',
  ReminderFeeAdded: 'REMINDER_FEE_ADDED',
  ReminderFeeRemoved: 'REMINDER_FEE_REMOVED',
} as const;
export type LoanActivityItemStatus =
  (typeof LoanActivityItemStatus)[keyof typeof LoanActivityItemStatus];

/** The kinds of payment method that can pay a loan by itself. */
export const AutopayFundingSource = { BankAccount: 'BANK_ACCOUNT', Card: 'CARD' } as const;
export type AutopayFundingSource = (typeof AutopayFundingSource)[keyof typeof AutopayFundingSource];

export const CardBrand = {
  AmericanExpress: 'AMEX',
  Discover: 'DISCOVER',
  Mastercard: 'MASTERCARD',
  Visa: 'VISA',
} as const;
export type CardBrand = (typeof CardBrand)[keyof typeof CardBrand];

/** Who holds a payment method: the app, or the partner that lends. */
export const FundingSource = { Tamlo: 'TAMLO', Vostrel: 'VOSTREL' } as const;
export type FundingSource = (typeof FundingSource)[keyof typeof FundingSource];

/** What the pay-later service answers for an account, below `POS_LOAN_BASE_URL`. */
export const PAY_LATER_PATHS = {
  ACCOUNT_SUMMARY: '/accounts/:accountId/summary',
  PURCHASE_POWER: '/accounts/:accountId/purchase-power',
  LOANS_OVERVIEW: '/accounts/:accountId/loans',
  LOAN: '/accounts/:accountId/loans/:loanId',
  SETTLEMENT_OPTIONS: '/accounts/:accountId/loans/:loanId/settlement-options',
  PAYMENTS: '/accounts/:accountId/loans/:loanId/payments',
  /** What may pay the loan: at once, and by itself. */
  FUNDING_SOURCES: '/accounts/:accountId/loans/:loanId/funding-sources',
  AUTOPAY: '/accounts/:accountId/loans/:loanId/autopay',
  BANK_ACCOUNT: '/accounts/:accountId/loans/:loanId/bank-account',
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
  days_past_due?: number;
  /** A missed payment has been added to the next one. */
  is_rolled_over: boolean;
  /** What is asked for next, and on which day (yyyy-MM-dd). */
  due_amount?: number;
  due_date?: string;
  /** A payment is on its way and has yet to count, where the lender tells that beside the schedule. */
  is_payment_processing?: boolean;
  autopay_enabled?: boolean;
  autopay_amount?: number;
  autopay_details?: LoanAutopayDetails;
  /** Lists show it, but it can't be opened. */
  disabled?: boolean;
  /** What the customer may start for it, such as "REPORT_RETURN" and "DISPUTE". */
  actions?: string[];
  /** Percent; not always known. */
  apr?: number;
  number_of_payments?: number;
  /** Some of the price was paid in the store. */
  down_payment_amount?: number;
  order_reference?: string;
  loan_created_at?: string;
  loan_settled_at?: string;
  /** It ended although not all was paid back, for a customer who couldn't. */
  is_settled_from_hardship?: boolean;
  purchase_total: number;
  remaining_balance: number;
  /** From 0 to 100. */
  progress_percentage: number;
};

/** The method that pays it by itself: a card or a bank account. */
export type LoanAutopayDetails = {
  display_name: string;
  card?: { last_digits: string; brand: CardBrand };
  bank_account?: { last_digits: string; bank_name: string };
};

/** One thing that happened to a loan or will. */
export type LoanScheduleItem = {
  item_id?: string;
  status: LoanActivityItemStatus;
  /** yyyy-MM-dd */
  date: string;
  amount?: number;
};
export type PayLaterLoanWithSchedule = PayLaterLoan & { schedule?: LoanScheduleItem[] };

/** A payment that the lender takes: what is due, the rest of a month, everything. */
export type SettlementOption = {
  settlement_option_id: string;
  type: 'DUE_NOW' | 'NEXT_PAYMENT' | 'FULL_BALANCE';
  amount: number;
};

/** The app's own record of it, or the lender's. */
type MethodHolder =
  | { type: 'TAMLO'; financial_device_id: string; partner_device_id?: string }
  | { type: 'VOSTREL'; funding_source_id: string };
export type PayLaterPaymentMethod = MethodHolder &
  (
    | { device_type: 'BANK_ACCOUNT'; institution_name?: string }
    | { device_type: 'CARD'; display_name?: string; brand?: CardBrand }
  ) & {
    /** Of a card, and here and there of an account, too. */
    last_4?: string;
    account_number_last_4?: string;
  };

export type LoanPaymentBody = {
  payment_method: object;
  settlement_option_id: string;
};
export type LoanPaymentReply =
  | { status: 'SUCCESS' }
  /** In words for the customer. */
  | { status: 'FAILED'; reason_title: string; reason_text: string };

export type LoanAutopayBody =
  | { autopay_status: 'AUTOPAY_OFF' }
  | {
      autopay_status: 'AUTOPAY_ON';
      type: FundingSource;
      financial_device_id?: string;
      funding_source_id?: string;
    };

/** The bank account that the customer chose at the linking service. */
export type LinkLoanBankAccountBody = {
  public_token: string;
  account_id: string;
  account_number_last_4?: string;
  institution_name?: string;
};
/** The new payment method's id, at whoever holds it. */
export type LinkedPaymentMethod = { financial_device_id?: string; funding_source_id?: string };

export type LoansAccountSummary = {
  /** A hidden account has nothing left to show. */
  state: 'ACTIVE' | 'HIDDEN';
  /** The one to look at first. */
  loan_id?: string;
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

export const CASH_ADVANCE_HALDEN_BASE_API_URL = 'cash-advance/v1';

const ACCOUNT = '/accounts/:accountId';

/** What the cash-advance service answers, below `CASH_ADVANCE_HALDEN_BASE_API_URL`. */
export const CASH_ADVANCE_PATHS = {
  OPT_IN: '/opt-in',
  OPT_OUT: '/opt-out',
  ACCOUNT,
  ADVANCES: `${ACCOUNT}/advances`,
  PAYMENTS: `${ACCOUNT}/payments`,
  TRANSACTIONS: `${ACCOUNT}/transactions`,
  TRANSACTION: `${ACCOUNT}/transactions/:transactionId/:sequenceNumber`,
} as const;

export const CashAdvanceAccountStatus = {
  Available: 'AVAILABLE',
  Unavailable: 'UNAVAILABLE',
  FundsWithdrawn: 'FUNDS_WITHDRAWN',
  OptedOut: 'OPTED_OUT',
} as const;

/** Amounts are dollars. */
export type CashAdvanceAccount = {
  account_id: string;
  status: (typeof CashAdvanceAccountStatus)[keyof typeof CashAdvanceAccountStatus];
  unpaid_balance: number;
  /** The day by which what is owed must be repaid; with nothing owed, an advance made today. */
  due_date?: string;
  /** Percent of the advance. */
  request_fee_percentage: number;
  request_min_limit: number;
  request_max_limit: number;
};

export type CashAdvanceOptBody = { user_id: string };
export type CashAdvanceOptInReply = { account_id: string };

/** Money that moves between the advance and a pocket; the same key moves it once. */
export type CashAdvancePaymentBody = {
  amount: number;
  pocket_id: string;
  idempotency_key: string;
};

export type CashAdvanceRequestBody = CashAdvancePaymentBody & {
  /** What the customer agreed to pay for it. Another fee is refused. */
  fee: number;
};

/** Money drawn from the advance, paid back to it, or added to what is owed. */
export const CashAdvanceTransactionType = {
  Withdrawal: 'CASH_ADVANCE_WITHDRAWAL',
  Payment: 'CASH_ADVANCE_PAYMENT',
  Fee: 'CASH_ADVANCE_FEE',
} as const;

export type CashAdvanceTransaction = {
  trn_id: string;
  sequence_number: number;
  /** Dollars; `is_debit` tells whether more is owed by it. */
  amount: number;
  is_debit?: boolean;
  date: string;
  trn_code?: string;
  client_display?: { title?: string; description?: string };
  /** A `CashAdvanceTransactionType`, or one that the app doesn't know yet. */
  source_type: string;
  source_account_display_name?: string;
  destination_account_display_name?: string;
  trn_type_display?: string;
  /** Names, with its number, what this one is the fee of. */
  originating_transaction_id?: string;
  originating_transaction_sequence_number?: number;
};

export type CashAdvanceTransactionsReply = {
  transactions?: CashAdvanceTransaction[];
  /** Where the next page begins; absent on the last one. */
  next?: string;
};

export const CASH_ADVANCE_HALDEN_BASE_API_URL = 'cash-advance/v1';

/** What the cash-advance service answers, below `CASH_ADVANCE_HALDEN_BASE_API_URL`. */
export const CASH_ADVANCE_PATHS = { ACCOUNT: '/accounts/:accountId' } as const;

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
  /** Percent of the advance. */
  request_fee_percentage: number;
  request_min_limit: number;
  request_max_limit: number;
};

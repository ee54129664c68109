import type { PayLaterLoan } from './PayLaterLoan';

/** What the pay-later service answers for an account, below `POS_LOAN_BASE_URL`. */
export const PAY_LATER_PATHS = {
  ACCOUNT_SUMMARY: '/accounts/:accountId/summary',
  PURCHASE_POWER: '/accounts/:accountId/purchase-power',
  LOANS_OVERVIEW: '/accounts/:accountId/loans',
  LOAN: '/accounts/:accountId/loans/:loanId',
} as const;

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

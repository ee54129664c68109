/**
 * Names the fixed string values used for loans, their payments and the ways to pay them. Each
 * constant object has a type of the same name, derived from its values, so LoanPauseReason is both
 * the object and the union 'OTHER' | 'PROBLEM' | 'RETURN'. The "as const" is what keeps the
 * literals; without it each union would widen to string. A new entry joins its union by itself.
 */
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

/**
 * Use the constants and don't build values from the keys: RolledOverPayment is
 * 'ROLLEDOVER_PAYMENT', with no underscore after ROLLED.
 */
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

/**
 * AmericanExpress stands for 'AMEX', so an upper-cased key won't do for comparing brands.
 */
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

export const CRYPTO_BASE_URL = 'crypto/v1';

/** What the crypto service answers, below `CRYPTO_BASE_URL`. */
export const CRYPTO_PATHS = {
  /** Takes `period`. */
  PORTFOLIO: '/accounts/:cryptoId/portfolio',
  ACCOUNT_ORDERS: '/accounts/:cryptoId/orders',

  ESTIMATES: '/estimates',
  ORDERS: '/orders',
  ORDER: '/orders/:orderId',

  /** Takes `symbols`, separated by commas. */
  RECURRING_ORDERS: '/recurring-orders',
  RECURRING_ORDER: '/recurring-orders/:recurringOrderId',

  APPLICATIONS: '/applications',
  APPLICATION: '/applications/:applicationId',
  APPLICATION_AGREEMENTS: '/applications/:applicationId/agreements',
  APPLICATION_SUBMISSION: '/applications/:applicationId/submission',
} as const;

/** What the customer holds of one coin. Amounts are dollars. */
export type CryptoPortfolioCurrency = {
  cryptocurrency_type: string;
  cryptocurrency_amount: number;
  usd_value?: number;
  /** Since the purchase. */
  total_change_amount_usd?: number;
  total_change_percent?: number;
  /** Today's. */
  period_change_amount_usd?: number;
  period_change_percent?: number;
  average_price?: number;
};

export type CryptoPortfolioBalancePoint = {
  as_of_ts: string;
  usd_value: number;
  usd_change: number;
  percent_change: number;
};

export type CryptoPortfolio = {
  usd_value: number;
  currency_data: CryptoPortfolioCurrency[];
  historical_balances: CryptoPortfolioBalancePoint[];
};

/** A side of an order: money in a pocket, or coins in the customer's crypto account. */
export type CryptoLegType = 'POCKET' | 'CRYPTOCURRENCY';

type CryptoLeg = { currency: string; type: CryptoLegType };
type CryptoSource = CryptoLeg & { source_id: string };
type CryptoDestination = CryptoLeg & { destination_id: string };

/** A buy goes from a pocket into a coin, a sell the other way. */
export type CryptoOrderEstimateRequest = {
  amount: number;
  /** Of the amount: dollars, or the coin where all of it is sold. */
  currency: string;
  source: CryptoSource;
  destination: CryptoDestination;
};

/** What an order costs and brings while the quote lasts. Amounts are dollars unless said. */
export type CryptoQuote = {
  /** All that an order is placed with. */
  quote_id: string;
  /** With the fees: what a buy costs, and what a sell brings. */
  total_amount: number;
  /** What the coins are worth. */
  subtotal_amount: number;
  exchange_rate_usd: number;
  total_fees: number;
  expires_at: string;
  /** When in the day a buy that repeats is made, as it is shown. */
  recurring_window: string;
  /** The amounts are in the currency of their side. */
  source: CryptoSource & { amount?: number };
  destination: CryptoDestination & { amount?: number };
};

export type CryptoOrder = {
  order_id?: string;
  quote_id: string;
  /** "RECURRING" for a buy that repeats by itself. */
  order_type: string;
  /** "IN_PROGRESS", "CANCELED", or any other for one that is done. */
  status: string;
  source: CryptoLeg;
  destination: CryptoLeg;
  /** Dollars. */
  total_amount: number;
  created_at: string;
  /** The banking transaction that paid for it, or that it paid. */
  finxact_transaction_id?: string;
};

export type CryptoOrdersReply = { orders?: CryptoOrder[] };

export type CryptoRecurringFrequency = 'MONTHLY' | 'BI_WEEKLY' | 'WEEKLY' | 'DAILY';

export type NewCryptoRecurringOrder = {
  pocket_id: string;
  target_currency: string;
  /** Dollars. */
  purchase_amount: number;
  frequency: CryptoRecurringFrequency;
  /** ISO date of the first buy that the back end makes by itself. */
  start_date: string;
};

export type CryptoRecurringOrder = Omit<NewCryptoRecurringOrder, 'frequency'> & {
  recurring_order_id: string;
  /** ISO date of the next buy, where the back end tells it. */
  next_date?: string;
  /** Others come from elsewhere, and buy whenever pay arrives. */
  frequency: CryptoRecurringFrequency | 'DIRECT_DEPOSIT';
  /** "ACTIVE" while it buys. */
  status: string;
};

export type CryptoRecurringOrdersReply = { recurring_orders: CryptoRecurringOrder[] };

/** Terms of the partner that keeps the coins. */
export type ZeroHashTerms = { name: string; version: string; url: string };

export type CryptoApplication = {
  application_id: string;
  state: 'STARTED' | 'PENDING' | 'APPROVED' | 'ACCEPTED' | 'DECLINED';
  email_verification_status?: 'EMAIL_VERIFICATION_PENDING' | 'EMAIL_VERIFIED' | 'EMAIL_NOT_FOUND';
  /** What is to be accepted, and since when it is. */
  accepted_tcs?: { zero_hash_tcs?: ZeroHashTerms & { accepted_at?: string } };
};

export type CryptoApplicationsReply = { applications: CryptoApplication[] };

export type CryptoAgreements = {
  application_id: string;
  tcs: { accepted_tcs: { zero_hash_tcs: ZeroHashTerms & { accepted_at: string } } };
};

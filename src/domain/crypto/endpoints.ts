export const CRYPTO_BASE_URL = 'crypto/v1';

/** What the crypto service answers, below `CRYPTO_BASE_URL`. */
export const CRYPTO_PATHS = {
  /** Takes `period`. */
  PORTFOLIO: '/accounts/:cryptoId/portfolio',
} as const;

/** What the customer holds of one coin. Amounts are dollars. */
export type CryptoPortfolioCurrency = {
  cryptocurrency_type: string;
  cryptocurrency_amount: number;
  usd_value: number;
  /** Since the purchase. */
  total_change_amount_usd: number;
  total_change_percent: number;
  /** Today's. */
  period_change_amount_usd: number;
  period_change_percent: number;
  average_price: number;
};

export type CryptoPortfolioBalancePoint = {
  as_of_ts: string;
  usd_value: number;
  usd_change: number;
  percent_change: number;
};

export type CryptoPortfolio = {
  usd_value?: number;
  currency_data?: CryptoPortfolioCurrency[];
  historical_balances?: CryptoPortfolioBalancePoint[];
};

type CryptoLeg = { currency: string; type: 'POCKET' | 'CRYPTOCURRENCY' };

/** A buy goes from a pocket into a coin, a sell the other way. */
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

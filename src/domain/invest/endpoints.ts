import type { ApplicationAddress } from '@/core/profile/types';

/** Like those below it, under `INVEST_HALDEN_BASE_URL`. Takes `symbols` and `instrument_ids`. */
export const INVEST_PORTFOLIO_PATH = '/accounts/:accountId/portfolio';
export const INVEST_DOCUMENT_PATHS = {
  STATEMENTS: '/accounts/:accountId/statements',
  TAX_DOCUMENTS: '/accounts/:accountId/tax-statements',
} as const;
export const INVEST_ACCOUNT_USER_PATH = '/accounts/users';

/** What can be bought, of which a customer needs no account to read. */
export const INSTRUMENT_PATHS = {
  SEARCH: '/instrument-search',
  METADATA: '/instrument-search/metadata',
  TOP_MOVERS: '/instrument-search/market/top-movers',
  INSTRUMENT: '/instrument-search/:symbol',
} as const;

export type Instrument = {
  instrument_id: string;
  symbol: string;
  name: string;
  logo_url?: string;
};

/** `invest_category` is the name of its category. */
export type InvestInstrument = Instrument & { invest_category?: string };

export type InstrumentSearch = {
  search_term?: string;
  invest_category?: string;
  invest_sub_category?: string;
  offset?: number;
  limit?: number;
  /** The most traded first, unless said otherwise. */
  sort_by?: 'volume' | 'name';
};

export type InstrumentPage = { instruments: Instrument[]; total_results: number };

export type InstrumentCategory = { id: number; name: string; subcategories: string[] };

export type InstrumentSearchMetadata = { categories: InstrumentCategory[] };

export type MarketMover = {
  name: string;
  symbol: string;
  /** Percent, with its sign. */
  percentage_change: number;
  logo: { composite: string };
};

export type TopMovers = Record<
  'top_movers' | 'most_traded_stocks' | 'most_traded_etfs',
  MarketMover[]
>;

/** A holding. Amounts are dollars. */
export type InvestPosition = {
  symbol: string;
  name: string;
  instrument_id: string;
  logo?: { composite: string };
  market_value: number;
  market_price: number;
  open_quantity: number;
  available_for_trading_quantity: number;
  cost_basis: number;
  unrealized_PL: number;
  unrealized_PL_percent: number;
  unrealized_day_PL: number;
  unrealized_day_PL_percent: number;
};

/** What the customer follows. */
export type InvestWatchlistItem = {
  symbol: string;
  name: string;
  logo?: { composite: string };
  /** Today's, in percent and in dollars. */
  percentage_change?: number;
  price_change?: number;
  market_price?: number;
};

export type InvestPortfolioData = { positions?: Record<string, InvestPosition> };

/** An order to buy or sell. */
export type InvestTransaction = {
  id: string;
  side: 'BUY' | 'SELL';
  transaction_date?: string;
  /** Dollars. */
  amount?: number;
  client_display?: { title?: string; description?: string };
  logo?: { composite?: string };
  /** These four name the banking transaction, or the hold, that the order is tied to. */
  trn_id?: string;
  trn_sequence_number?: number;
  hold_id?: string;
  type?: string;
};

/** The brokerage's record of the customer. */
export type InvestAccountUser = {
  employer_address?: Omit<ApplicationAddress, 'country_code'>;
};

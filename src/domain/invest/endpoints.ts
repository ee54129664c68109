import type { ApplicationAddress } from '@/core/profile/types';

/** Like those below it, under `INVEST_HALDEN_BASE_URL`. Takes `symbols` and `instrument_ids`. */
export const INVEST_PORTFOLIO_PATH = '/accounts/:accountId/portfolio';
export const INVEST_DOCUMENT_PATHS = {
  STATEMENTS: '/accounts/:accountId/statements',
  TAX_DOCUMENTS: '/accounts/:accountId/tax-statements',
} as const;
export const INVEST_ACCOUNT_USER_PATH = '/accounts/users';

/** What the brokerage keeps of one account. */
export const INVEST_ACCOUNT_PATHS = {
  ACCOUNT: '/accounts/:accountId',
  STATEMENT: '/accounts/:accountId/statements/:statementId',
  /** Takes `start_time`. */
  PERFORMANCE: '/accounts/:accountId/performance/:window',
  ALL_PERFORMANCE: '/accounts/:accountId/all-performance',
  WATCHLIST: '/accounts/:accountId/watchlist',
  WATCHLIST_ITEM: '/accounts/:accountId/watchlist/:symbol',
  /** Read with GET, and replaced as a whole with PUT; so is the trusted contact. */
  BENEFICIARIES: '/accounts/:accountId/beneficiaries',
  TRUSTED_CONTACT: '/accounts/:accountId/trusted-contact',
  /** Lists the orders, by `symbol`, `limit` and `cursor`, and takes new ones. */
  ORDERS: '/accounts/:accountId/orders',
  /** DELETE cancels. */
  ORDER: '/accounts/:accountId/orders/:orderId',
  RECURRING_ORDERS: '/accounts/:accountId/recurring-orders',
  RECURRING_ORDER: '/accounts/:accountId/recurring-orders/:recurringOrderId',
} as const;

export const INVEST_APPLICATION_PATHS = {
  APPLICATIONS: '/applications',
  CITIZENSHIP_COUNTRIES: '/applications/citizenship-countries',
  APPLICATION: '/applications/:applicationId',
  SUBMISSION: '/applications/:applicationId/submit',
} as const;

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

export type InstrumentPage = { instruments: Instrument[]; total_results?: number };

export type InstrumentCategory = { id: number; name: string; subcategories: string[] };

export type InstrumentSearchMetadata = { categories: InstrumentCategory[] };

export type MarketMover = {
  name: string;
  symbol: string;
  /** Percent, with its sign. */
  percentage_change: number;
  logo?: { composite: string };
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
  market_value?: number;
  market_price?: number;
  open_quantity?: number;
  available_for_trading_quantity?: number;
  cost_basis?: number;
  unrealized_PL?: number;
  unrealized_PL_percent?: number;
  unrealized_day_PL?: number;
  unrealized_day_PL_percent?: number;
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

export type InvestSide = 'BUY' | 'SELL';
/** Dollars, or all that there is of a holding. */
export type InvestAmountType = 'NOTIONAL' | 'ALL';

/** "NEW" is accepted and waits, at the latest until the exchange opens. */
export type InvestOrderStatus = 'NEW' | 'FILLED' | 'PARTIAL_FILL' | 'REJECTED' | 'CANCELED';

export type InvestOrderRequest = {
  /** Made by the app; an order is taken once under it. */
  order_id: string;
  account_id: string;
  type: 'MARKET';
  side: InvestSide;
  symbol: string;
  source: 'POCKET';
  /** Pays for a buy, and receives what a sale brings. */
  pocket_id: string;
  /** Dollars. */
  amount: number;
  amount_type: InvestAmountType;
  /** What a debit card has paid into the pocket for this order. */
  debit_card_funding_id?: string;
  placed_outside_market_hours: boolean;
};

/** An order to buy or sell, as lists and banking transactions tell of it. */
export type InvestTransaction = {
  id: string;
  side: InvestSide;
  status?: InvestOrderStatus;
  symbol?: string;
  transaction_date?: string;
  /** Dollars. */
  amount?: number;
  /** Shares, and dollars for each, once it is made. */
  quantity?: number;
  share_price?: number;
  /** The statement that confirms the trade. */
  trade_confirm_file_key?: string;
  client_display?: { title?: string; description?: string };
  logo?: { composite?: string };
  /** These four name the banking transaction, or the hold, that the order is tied to. */
  trn_id?: string;
  trn_sequence_number?: number;
  hold_id?: string;
  type?: string;
};

/** Of an order that is asked for by its id, only the status is sure to come. */
export type InvestOrderDetails = Partial<InvestTransaction> & { status: InvestOrderStatus };
export type InvestOrdersPage = { transactions: InvestTransaction[] };

export type InvestRecurringFrequency = 'MONTHLY' | 'BI_WEEKLY' | 'WEEKLY' | 'DAILY';

export type NewInvestRecurringOrder = {
  account_id: string;
  /** What pays, also where that is a debit card. */
  pocket_id: string;
  user_id: string;
  symbol: string;
  /** Dollars. */
  amount: number;
  frequency: InvestRecurringFrequency;
  side: 'BUY';
  type: 'MARKET';
};

export type InvestRecurringOrderDetails = NewInvestRecurringOrder & {
  id: string;
  /** "ACTIVE" while it buys. */
  status: string;
  name?: string;
  logo?: { composite?: string };
};

export type InvestRecurringOrdersReply = { recurring_orders: InvestRecurringOrderDetails[] };

export type InvestAccountDetails = {
  /** "FROZEN" while nothing can be bought or sold. */
  status?: string;
  /** How often shares were bought and sold within a day. */
  pattern_day_trades?: number;
  pdt_restricted?: boolean;
};

export type InvestPerformanceWindow = 'DAY' | 'WEEK' | 'MONTH' | 'YEAR' | 'ALL';

export type InvestBeneficiary = {
  name: string;
  email: string;
  /** With the country's code. */
  phone: string;
  type: 'PERSON' | 'ENTITY';
  /** A fraction: 1 for the whole account. */
  percentage: number;
  /** yyyy-MM-dd, like the next. */
  dob?: string;
  formation_date?: string;
  primary_contact?: string;
};

export type InvestTrustedContact = { full_name: string; email: string; phone: string };

/** The brokerage's record of the customer. */
export type InvestAccountUser = {
  employer_address?: Omit<ApplicationAddress, 'country_code'>;
};

export type RegulatoryStatus =
  'BROKERAGE_OR_FINRA_EMPLOYEE' | 'SENIOR_EXEC_OR_SHAREHOLDER' | 'NONE' | 'BOTH';

/** What the customer is asked for an account; each is absent until it is answered. */
export type InvestApplicationAnswers = {
  regulatory_status?: RegulatoryStatus;
  associated_stock_details?: { company_name: string; ticker_symbol: string };
  yearly_income?: string;
  networth?: string;
  employment_status?: string;
  occupation?: string;
  employer_name?: string;
  employer_address?: InvestAccountUser['employer_address'];
  citizenship_country?: string;
};

export type InvestApplication = InvestApplicationAnswers & {
  user_id: string;
  application_id: string;
  created_date?: string;
  expiry_date?: string;
  /** "STARTED", "PENDING", "APPROVED" or "DECLINED". */
  state: string;
  /** To be accepted. */
  tcs?: { name: string; version: string }[];
  /** The names of what is still missing. */
  required_data?: string[];
  /** The customer must confirm first that what is known of them is right. */
  is_pii_certification_required?: boolean;
};

export type InvestApplicationReply = { application?: InvestApplication };
/** `tax_id` comes with the confirmation of what is known of the customer. */
export type InvestApplicationUpdate = InvestApplicationAnswers & {
  applicationId: string;
  is_pii_certified?: boolean;
  tax_id?: string;
};
export type InvestApplicationSubmission = {
  applicationId: string;
  accepted_tcs: { name: string; version: string; accepted_at: string }[];
};

export type CitizenshipCountry = { code: string; name: string };
export type CitizenshipCountriesReply = { countries: CitizenshipCountry[] };

/** Below `INVEST_HALDEN_BASE_URL`. Takes `symbols` and `instrument_ids`, which narrow it. */
export const INVEST_PORTFOLIO_PATH = '/accounts/:accountId/portfolio';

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

export type InvestPortfolioData = { positions?: Record<string, InvestPosition> };

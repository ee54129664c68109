/** Below the service's base path, `type` and all. */
export const MARKET_DATA_PATHS = {
  /** Takes `symbols`. */
  LATEST_PRICES: '/:type/latest-prices',
} as const;

export type MarketType = 'cryptocurrencies' | 'equities';

export type MarketDataPrice = { last: number; exchange?: { is_open: boolean } };

/** A request names one symbol, so readers take the first. */
export type MarketDataPrices = { prices: MarketDataPrice[] };

/** Below the service's base path, `type` and all. */
export const MARKET_DATA_PATHS = {
  /** These two take `symbols`. */
  ALL_PRICES: '/:type',
  LATEST_PRICES: '/:type/latest-prices',
  /** Takes `symbols` and `period`. */
  HISTORICAL_PRICES: '/:type/historical-prices',
  /** Takes `period`. */
  CAROUSEL: '/equities/carousel',
} as const;

export type MarketType = 'cryptocurrencies' | 'equities';

/** What a chart can span, and what the service calls it. */
export type ChartRange = '1d' | '1w' | '1m' | '1y' | 'all';

/** What something was worth at the end of an interval. */
export type HistoricalPrice = { end_date_time: string; close: number };

export type MarketNewsItem = {
  title: string;
  url: string;
  /** Who published it. */
  source: string;
  /** As "12/5/2026 3:07 PM" or in the ISO form. */
  publish_date_time: string;
  news_source?: { logo_url: string | null };
};

/** Amounts are dollars. */
export type MarketDataPrice = {
  last?: number;
  /** Traded today. */
  volume?: number;
  fundamentals?: {
    /** Written out by the service. */
    market_cap?: string;
    high_52_weeks?: number;
    low_52_weeks?: number;
    about?: string;
  };
  /** The oldest first. */
  historical_prices?: HistoricalPrice[];
  news?: MarketNewsItem[];
  /** `opens_at` says when it does so again. */
  exchange?: { is_open: boolean; opens_at?: string };
};

/** A request names one symbol, so readers take the first. */
export type MarketDataPrices = { prices: MarketDataPrice[] };

export type CarouselEquity = {
  name: string;
  symbol: string;
  /** Percent, over the period that was asked for. */
  performance?: number;
  background_color: string;
  image_url: string;
  historical_prices?: HistoricalPrice[];
};

export type MarketDataCarousel = { equities: CarouselEquity[] };

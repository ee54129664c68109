/*
 * Answers market data requests: the carousel, and latest, historical or full prices of one asset.
 * The three price routes share pricesOf, which finds the asset, starts from its latest price and
 * adds what the route's own describe function returns. Each answer takes its time from the
 * customer's clock, so prices and histories belong to the same moment. Prices are cents within the
 * catalogue and leave here as dollars.
 */
import {
  MARKET_DATA_BASE_URL,
  MARKET_DATA_BASE_VERSION,
} from '../../../src/core/api/constants/haldenConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  type ChartRange,
  MARKET_DATA_PATHS,
  type MarketDataCarousel,
  type MarketDataPrice,
  type MarketDataPrices,
} from '../../../src/domain/marketData/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound } from '../../framework/ApiError.ts';
import { percentChange, toDollars } from '../../framework/money.ts';
import { type CustomerCall, get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { logoOf } from '../points/logoOf.ts';
import { type Asset, assets } from './assets.ts';
import { exchangeNow } from './exchange.ts';
import { newsAbout } from './news.ts';
import { historyOf, priceNow } from './prices.ts';

const rangeOf = ({ query }: CustomerCall) => (query.period ?? '1d') as ChartRange;

/**
 * For a coin the condition is false, and spreading false adds no field, so only equities carry an
 * exchange.
 */
const latest = (asset: Asset, customer: Customer): MarketDataPrice => ({
  last: toDollars(priceNow(asset, customer.clock.now())),
  ...(asset.type === 'equities' && { exchange: exchangeNow(customer) }),
});

const MARKET_CAPS: Record<string, string> = { BTC: '$1.43T', ETH: '$418.2B' };

function fundamentalsOf(asset: Asset, now: number): MarketDataPrice['fundamentals'] {
  // The high and low come from closes three days apart, in dollars, so a peak between two of them
  // doesn't count.
  const closes = historyOf(asset, now, '1y').map(({ close }) => close);
  // Without an entry in MARKET_CAPS the figure follows from the catalogue price: 8_733 / 900 gives
  // $9.7B.
  return {
    market_cap: MARKET_CAPS[asset.symbol] ?? `$${(asset.now / 900).toFixed(1)}B`,
    high_52_weeks: Math.max(...closes),
    low_52_weeks: Math.min(...closes),
    about: asset.about,
  };
}

const pricesOf =
  (describe: (asset: Asset, now: number, call: CustomerCall) => Partial<MarketDataPrice>) =>
  (call: CustomerCall): MarketDataPrices => {
    const { customer, params, query } = call;
    // Symbol and type must both match: BTC asked for among equities is not found.
    const asset = assets.find(
      ({ symbol, type }) => symbol === query.symbols && type === params.type,
    );
    if (!asset) throw notFound('SYMBOL_NOT_FOUND');
    const now = customer.clock.now();
    return { prices: [{ ...latest(asset, customer), ...describe(asset, now, call) }] };
  };

const TILE_COLORS = ['#1f3a8a', '#0b5d4e', '#5b2a86', '#7a3b10', '#1d4b63'];
/**
 * Only picks the assets. The tiles keep the order of the catalogue, so QBIT comes first and takes
 * the first color.
 */
const ON_TILES = ['ALLS', 'QBIT', 'VOLT', 'GRV', 'GUST'];

const tiles = (range: ChartRange, now: number): MarketDataCarousel => ({
  equities: assets
    .filter(({ symbol }) => ON_TILES.includes(symbol))
    .map((asset, index) => {
      const historical_prices = historyOf(asset, now, range);
      // A close is in dollars already, so the current price is converted before the two are
      // compared.
      const first = historical_prices[0]?.close ?? 0;
      return {
        name: asset.name,
        symbol: asset.symbol,
        performance: percentChange(first, toDollars(priceNow(asset, now))),
        background_color: TILE_COLORS[index] ?? '#1f3a8a',
        image_url: logoOf(asset.name),
        historical_prices,
      };
    }),
});

export const marketData: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${MARKET_DATA_BASE_URL}/${MARKET_DATA_BASE_VERSION}`,
  routes: [
    get<MarketDataCarousel>(MARKET_DATA_PATHS.CAROUSEL, (call) =>
      tiles(rangeOf(call), call.customer.clock.now()),
    ),
    get<MarketDataPrices>(
      MARKET_DATA_PATHS.LATEST_PRICES,
      pricesOf(() => ({})),
    ),
    get<MarketDataPrices>(
      MARKET_DATA_PATHS.HISTORICAL_PRICES,
      pricesOf((asset, now, call) => ({
        historical_prices: historyOf(asset, now, rangeOf(call)),
      })),
    ),
    get<MarketDataPrices>(
      MARKET_DATA_PATHS.ALL_PRICES,
      pricesOf((asset, now, call) => ({
        volume: Math.round(asset.now * (asset.type === 'equities' ? 5_200 : 4_100)),
        fundamentals: fundamentalsOf(asset, now),
        historical_prices: historyOf(asset, now, '1d'),
        news: asset.type === 'equities' ? [] : newsAbout(asset, call),
      })),
    ),
  ],
  mayLack: ['last', 'volume', 'fundamentals', 'historical_prices', 'news', 'performance'],
};

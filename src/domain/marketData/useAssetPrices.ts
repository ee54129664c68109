import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import type { ChartRange, MarketType } from './endpoints';
import {
  useGetMarketDataAllPricesQuery,
  useGetMarketDataHistoricalPricesQuery,
} from './marketDataApi';
import { toChartPoint } from './performance';

/** Prices change all the time; a poll that fails is made up for by the next one. */
export const PRICE_POLLING = { pollingInterval: 5 * ONE_SEC_IN_MS };

/** What an asset costs now, and what it did over a range. */
export function useAssetPrices(type: MarketType, symbol: string, period: ChartRange) {
  const options = { ...PRICE_POLLING, skip: !symbol };
  // The whole page reads this entry, so that it never shows two prices.
  const { currentData: current } = useGetMarketDataAllPricesQuery({ type, symbol }, options);
  const { currentData: past, isError } = useGetMarketDataHistoricalPricesQuery(
    { type, symbol, period },
    options,
  );
  const [history] = past?.prices ?? [];
  return {
    latest: current?.prices[0]?.last ?? history?.last,
    points: past && (history?.historical_prices ?? []).map(toChartPoint),
    hasFailed: isError,
  };
}

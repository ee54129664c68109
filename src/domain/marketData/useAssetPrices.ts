import type { ChartRange, MarketType } from './endpoints';
import {
  useGetMarketDataAllPricesQuery,
  useGetMarketDataHistoricalPricesQuery,
} from './marketDataApi';
import { toChartPoint } from './performance';
import { usePricePolling } from './usePricePolling';

/** What an asset costs now, and what it did over a range. */
export function useAssetPrices(type: MarketType, symbol: string, period: ChartRange) {
  const options = { ...usePricePolling(), skip: !symbol };
  // The whole page reads this entry, so that it never shows two prices.
  const { currentData: current } = useGetMarketDataAllPricesQuery({ type, symbol }, options);
  const { currentData: past, error } = useGetMarketDataHistoricalPricesQuery(
    { type, symbol, period },
    options,
  );
  const [history] = past?.prices ?? [];
  return {
    latest: current?.prices[0]?.last ?? history?.last,
    points: past && (history?.historical_prices ?? []).map(toChartPoint),
    /** Also while it is read once more. */
    hasFailed: !past && error !== undefined,
  };
}

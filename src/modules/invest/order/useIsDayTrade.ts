/*
 * Gathers what judgeDayTrade needs from the store and from four readings: the account, its latest
 * orders in the share, the day's performance and the share's price. The judgment is worked out
 * anew on each render, so it changes as replies arrive.
 */
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { judgeDayTrade } from '@/domain/invest/dayTrades';
import {
  latestOrdersOf,
  useGetInvestAccountQuery,
  useGetInvestOrdersQuery,
} from '@/domain/invest/investOrdersApi';
import { selectPatternDayTrades, setPatternDayTrades } from '@/domain/invest/investSlice';
import { usePerformanceWindowPolling } from '@/domain/invest/usePerformanceWindowPolling';
import { useGetMarketDataLatestPricesQuery } from '@/domain/marketData/marketDataApi';

/** What the rules on day trades say of an order in a share. */
export function useIsDayTrade(symbol: string, isSell: boolean) {
  const dispatch = useAppDispatch();
  const accountId = useAppSelector(selectInvestEnrollmentId) ?? '';
  const counted = useAppSelector(selectPatternDayTrades);
  const account = useGetInvestAccountQuery(accountId, { skip: !accountId });
  const orders = useGetInvestOrdersQuery(latestOrdersOf(accountId, symbol), {
    skip: !accountId || !symbol,
  });
  const performance = usePerformanceWindowPolling(accountId, 'DAY');
  const prices = useGetMarketDataLatestPricesQuery({ type: 'equities', symbol }, { skip: !symbol });
  // What is sold while the exchange is closed is sold on another day.
  const isOpen = prices.currentData?.prices[0]?.exchange?.is_open !== false;
  // currentData is undefined while another symbol loads, so orders of the previous share are never
  // judged. A price not yet known counts as an open exchange.
  const { count, ...judgment } = judgeDayTrade({
    orders: orders.currentData?.transactions,
    isSell: isSell && isOpen,
    account: account.currentData,
    counted,
    balance: performance.liveData?.balance,
  });
  return {
    ...judgment,
    // With a count of 2 this stores 3. The count is that of the render, so a second call before
    // the next one stores 3 again.
    addDayTradeCount: () => isSell && dispatch(setPatternDayTrades(count + 1)),
  };
}

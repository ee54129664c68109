/*
 * Loads the customer's portfolio, then the latest price of one stock in it, and reduces both to
 * what a card needs. The second query depends on the first, because its symbol comes from the
 * summary.
 */
import { DEFAULT_L1_CACHE_DURATION } from '@/core/api/constants/generalConstants';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetInvestUserPortfolioQuery } from '@/domain/invest/investPortfolioApi';
import type { InvestPortfolioData } from '@/domain/invest/portfolioTypes';
import { dayPerformance } from '@/domain/marketData/dayPerformance';
import { useGetMarketDataLatestPricesQuery } from '@/domain/marketData/marketDataApi';

const CACHE = { refetchOnMountOrArgChange: DEFAULT_L1_CACHE_DURATION };

export function useInvestCard() {
  const accountId = useAppSelector(selectInvestEnrollmentId);
  const portfolio = useGetInvestUserPortfolioQuery(
    { account_id: accountId ?? '' },
    { ...CACHE, skip: !accountId },
  );
  const summary = portfolio.currentData && summaryOf(portfolio.currentData);
  // Any stock tells whether its exchange is open.
  const symbol = summary?.symbol;
  const prices = useGetMarketDataLatestPricesQuery(
    { type: 'equities', symbol: symbol ?? '' },
    { ...CACHE, skip: !symbol },
  );
  // Only an explicit false counts as closed. With prices missing or failed, the state is
  // MARKET_OPEN.
  const isClosed = prices.currentData?.prices[0]?.exchange?.is_open === false;
  // What is shown waits for both, so that it doesn't change its mind.
  const isReady = !symbol || !prices.isLoading;
  return {
    summary: isReady ? summary : undefined,
    state: isClosed ? ('MARKET_CLOSED' as const) : ('MARKET_OPEN' as const),
    hasFailed: portfolio.isError,
    // RTK Query throws when a query that was never started is refetched, so a skipped one is left
    // out here.
    refetch: () =>
      Promise.all([
        accountId ? portfolio.refetch() : undefined,
        symbol ? prices.refetch() : undefined,
      ]),
  };
}

/**
 * Without positions the value is 0 and the symbol undefined, which in turn skips the price query.
 * Values of 120 and 30 add up to 150.
 */
function summaryOf({ positions = {} }: InvestPortfolioData) {
  const holdings = Object.values(positions).map((position) => ({
    value: position.market_value,
    dayChange: position.unrealized_day_PL,
  }));
  return {
    value: holdings.reduce((sum, { value }) => sum + value, 0),
    performance: dayPerformance(holdings),
    symbol: Object.values(positions)[0]?.symbol,
  };
}

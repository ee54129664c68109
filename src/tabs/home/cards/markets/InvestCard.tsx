/*
 * Shows the value of the customer's investments with the day's performance, a note that the market
 * is closed or, if nothing is held, a text on whether bought shares are still to come.
 * useInvestCard chains the queries: first the portfolio, then the latest price of one held stock
 * or, for an empty portfolio, the waiting buys. The summary is held back until that second step is
 * done, and ProductCard gets it as its data.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { BankCard, CardAmount } from '@/components/productCards/BankCard';
import { ProductCard } from '@/components/productCards/ProductCard';
import { DEFAULT_L1_CACHE_DURATION } from '@/core/api/constants/generalConstants';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { INVEST_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { InvestPortfolioData } from '@/domain/invest/endpoints';
import { useGetInvestUserPortfolioQuery } from '@/domain/invest/investApi';
import { useWaitingBuys } from '@/domain/invest/useWaitingBuys';
import { dayPerformance } from '@/domain/marketData/dayPerformance';
import { useGetMarketDataLatestPricesQuery } from '@/domain/marketData/marketDataApi';
import { InvestCardSkeleton } from '../cardSkeletons';
import { type CardSubheaderProps, MarketCardSubheader } from './MarketCardSubheader';
import './strings';

/**
 * The value picks the subheader. At 0 or less the plain text stands, and isWaiting chooses its
 * wording; above 0 the custom one is passed, which renders nothing if the market is open and the
 * performance unknown.
 */
export function InvestCard() {
  const { summary, state, isWaiting, hasFailed, refetch } = useInvestCard();
  const open = useOpenRoute('Invest', { screen: 'InvestLanding' });
  return (
    <ProductCard
      data={summary}
      hasFailed={hasFailed}
      refetch={refetch}
      eyebrow={templateTs1('invest')}
      Skeleton={InvestCardSkeleton}
      testID="invest-card"
    >
      {({ value, performance }) => (
        <BankCard
          borderColors={INVEST_CARD_GRADIENT}
          eyebrow={templateTs1('invest')}
          title={<CardAmount value={value} />}
          subheader={templateTs1(isWaiting ? 'investCardWaiting' : 'investCardEmpty')}
          customSubheader={
            value <= 0 ? undefined : (
              <InvestCardSubheader
                state={state}
                openMarketSuffix={templateTs1('cardPerformanceToday')}
                closedMarketLabel={templateTs1('cardMarketClosed')}
                performance={performance}
              />
            )
          }
          rightNode={
            <CircleWell color="productInvestPrimaryAlpha">
              <VANTUIcon name="ProductInvest" product="Invest" />
            </CircleWell>
          }
          onPress={open}
          analytics={['InvestCard']}
          testID="invest-card"
        />
      )}
    </ProductCard>
  );
}

const InvestCardSubheader = (props: CardSubheaderProps) => (
  <MarketCardSubheader
    {...props}
    gainColor="accentG"
    lossColor="accentE"
    testID="invest-performance-icon"
  />
);

/**
 * A number here is an age in seconds: RTK Query asks again on mount or for new arguments if the
 * cached answer is older than that.
 */
const CACHE = { refetchOnMountOrArgChange: DEFAULT_L1_CACHE_DURATION };

function useInvestCard() {
  const accountId = useAppSelector(selectInvestEnrollmentId);
  const portfolio = useGetInvestUserPortfolioQuery(
    { account_id: accountId ?? '' },
    { ...CACHE, skip: !accountId },
  );
  // currentData, unlike data, is undefined while the portfolio of a new account loads, so the
  // figures of the former account never appear under the new one.
  const summary = portfolio.currentData && summaryOf(portfolio.currentData);
  // Any stock tells whether its exchange is open.
  const symbol = summary?.symbol;
  const prices = useGetMarketDataLatestPricesQuery(
    { type: 'equities', symbol: symbol ?? '' },
    { ...CACHE, skip: !symbol },
  );
  // Empty means loaded and without a symbol. While the portfolio is still loading, summary is
  // undefined and this stays false, so waiting buys aren't requested too early.
  const isEmpty = summary !== undefined && !symbol;
  const waiting = useWaitingBuys(accountId ?? '', { ...CACHE, skip: !isEmpty });
  // Only an explicit false closes the market; missing prices leave it at MARKET_OPEN.
  const isClosed = prices.currentData?.prices[0]?.exchange?.is_open === false;
  // What is shown waits for all, so that it doesn't change its mind.
  const isReady = isEmpty ? waiting.buys !== undefined : !prices.isLoading;
  // The two second steps fail differently. If prices fail, loading ends and the summary appears as
  // for an open market. If the waiting buys fail before any were loaded, the summary stays
  // undefined and hasFailed is set, because the card couldn't choose between its two empty texts.
  return {
    summary: isReady ? summary : undefined,
    state: isClosed ? ('MARKET_CLOSED' as const) : ('MARKET_OPEN' as const),
    isWaiting: Boolean(waiting.buys?.length),
    hasFailed: portfolio.isError || (isEmpty && waiting.isError),
    // Each guard mirrors the skip of its query, since RTK Query throws on refetching one that
    // never started. For an empty portfolio that means the portfolio and the waiting buys, not the
    // prices.
    refetch: () =>
      Promise.all([
        accountId ? portfolio.refetch() : undefined,
        symbol ? prices.refetch() : undefined,
        isEmpty ? waiting.refetch() : undefined,
      ]),
  };
}

/**
 * A position without a market value counts as 0: values of 120, none and 30.5 add up to 150.5.
 * Without positions the sum is 0 and the symbol undefined, which is what useInvestCard takes for
 * an empty portfolio.
 */
function summaryOf({ positions = {} }: InvestPortfolioData) {
  const holdings = Object.values(positions).map((position) => ({
    value: position.market_value ?? 0,
    dayChange: position.unrealized_day_PL,
  }));
  return {
    value: holdings.reduce((sum, { value }) => sum + value, 0),
    performance: dayPerformance(holdings),
    symbol: Object.values(positions)[0]?.symbol,
  };
}

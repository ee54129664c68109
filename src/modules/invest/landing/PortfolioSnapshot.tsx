/*
 * Shows what an account is worth over a chosen range, or a zero amount with any waiting buys if it
 * has neither a history nor a position. The performance query supplies the chart and usually the
 * amount; the portfolio query fills in where the history is still empty. The chosen range is the
 * one piece of local state: the graph sets it, and it selects the window to be polled. Drawing
 * waits while the two replies can't yet tell an empty account from a new one.
 */
import { skipToken } from '@reduxjs/toolkit/query/react';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ValueGraph } from '@/components/marketData/ValueGraph';
import { toCurrencyFormat } from '@/core/format/currency';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  calculateGainUpToPoint,
  calculatePerformance,
  calculatePerformanceUpToPoint,
  mapPerformanceToChartData,
} from '@/domain/invest/accountPerformance';
import type { InvestPerformanceWindow } from '@/domain/invest/endpoints';
import { useGetInvestUserPortfolioQuery } from '@/domain/invest/investApi';
import { usePerformanceWindowPolling } from '@/domain/invest/usePerformanceWindowPolling';
import { useWaitingBuys } from '@/domain/invest/useWaitingBuys';
import type { ChartRange } from '@/domain/marketData/endpoints';
import { useGetMarketDataLatestPricesQuery } from '@/domain/marketData/marketDataApi';
import { usePricePolling } from '@/domain/marketData/usePricePolling';
import { OrderCell } from '../history/OrderCell';
import type { InvestNavigation } from '../routes';
import '../history/strings';
import './strings';

/**
 * The record type demands an entry for every chart range, so a new range won't compile until it
 * has its window.
 */
const WINDOWS: Record<ChartRange, InvestPerformanceWindow> = {
  '1d': 'DAY',
  '1w': 'WEEK',
  '1m': 'MONTH',
  '1y': 'YEAR',
  all: 'ALL',
};

interface Props {
  accountId: string;
  navigation: InvestNavigation;
}

/** What all shares of the customer are worth, and how that went. */
export function PortfolioSnapshot({ accountId, navigation }: Props) {
  const [range, setRange] = useState<ChartRange>('1d');
  const performance = usePerformanceWindowPolling(accountId, WINDOWS[range]);
  // Two views of one query: data keeps the last reply while another range loads, currentData is
  // undefined until that range has its own. So the amount stays on screen, while the old curve
  // isn't drawn under the new range.
  const { data, currentData: window, error } = performance;
  const latest = data?.balance_history?.at(-1);
  const portfolio = useGetInvestUserPortfolioQuery({ account_id: accountId }, usePricePolling());
  // Positions come keyed, and just their values matter here. In the sum below, a position without
  // a market value counts as 0: 12.50 and a missing one give 12.50.
  const held = Object.values(portfolio.currentData?.positions ?? {});
  // The history of a first share may be yet to begin.
  const worth = held.reduce((sum, { market_value = 0 }) => sum + market_value, 0);
  // The history came back empty and the positions are on their first load, so either view could
  // still be right. Holding back the points avoids an empty chart that gives way to the other view
  // a moment later.
  const isUnsure = data !== undefined && !latest && portfolio.isLoading && !portfolio.error;
  // Undefined means not known yet, whereas an empty array means a reply without history.
  const points =
    window && !isUnsure ? mapPerformanceToChartData(window.balance_history ?? []) : undefined;
  // Both replies must be in, or a customer with shares could be told that there are none. The
  // return stands after the hooks above, whose number may not vary between renders.
  if (data && !latest && portfolio.currentData && held.length === 0) {
    return <NothingYet accountId={accountId} navigation={navigation} />;
  }
  return (
    <Box marginHorizontal="gutter" marginBottom="l">
      <ValueGraph
        points={points}
        hasFailed={error !== undefined}
        latest={latest?.balance ?? (held.length > 0 ? worth : undefined)}
        changeUpTo={(selected) => {
          // Without a touched point, the change runs up to the end of the chart.
          const point = selected ?? points?.at(-1);
          const percent = selected
            ? calculatePerformanceUpToPoint(window, selected)
            : calculatePerformance(window, window?.balance_history?.at(-1));
          // Compared with undefined because a change of 0 percent is a real result and has to be
          // shown.
          if (!window || !point || percent === undefined) return undefined;
          return { dollars: calculateGainUpToPoint(window, point), percent };
        }}
        range={range}
        onRangeChange={setRange}
        color="productInvestPrimary"
        chartLabel={templateTs1('investPortfolioChartLabel')}
        testID="invest-portfolio"
      />
    </Box>
  );
}

/** For a new account, whose chart would be empty. What was ordered at night isn't there yet, but its money has left. */
function NothingYet({ accountId, navigation }: Props) {
  // The buys are undefined until they are loaded. An empty list shows the invitation to start, and
  // the failure card appears only if an error leaves no list at all.
  const { buys, error } = useWaitingBuys(accountId, usePricePolling());
  const [first] = buys ?? [];
  // One lookup answers for the list: the first order's symbol tells whether the exchange is open.
  // With no order or no symbol the request is skipped.
  const prices = useGetMarketDataLatestPricesQuery(
    first?.symbol ? { type: 'equities', symbol: first.symbol } : skipToken,
  );
  // Strictly false, so a price that is missing or still loading gives the neutral text and makes
  // no claim about a closed market.
  const isClosed = prices.currentData?.prices[0]?.exchange?.is_open === false;
  const waiting = isClosed ? 'investPortfolioWaitingClosed' : 'investPortfolioWaiting';
  return (
    <Box marginHorizontal="gutter" marginBottom="l" testID="invest-portfolio-empty">
      <Text variant="title-xxl-bold" color="contentPrimary">
        {toCurrencyFormat(0)}
      </Text>
      {buys ? (
        <Text variant="title-s-regular" color="contentSecondary" marginBottom="m">
          {templateTs1(first ? waiting : 'investPortfolioEmpty')}
        </Text>
      ) : null}
      {first ? (
        <Card marginBottom="none">
          {buys?.map((order) => (
            <OrderCell
              key={order.id}
              order={order}
              isLast={order === buys.at(-1)}
              onPress={() => navigation.navigate('InvestTransactionDetail', { orderId: order.id })}
            />
          ))}
        </Card>
      ) : null}
      {error && !buys ? (
        <LoadFailedCard
          title={templateTs1('investTransactionHistoryFailed')}
          testID="invest-waiting-orders-failed"
        />
      ) : null}
    </Box>
  );
}

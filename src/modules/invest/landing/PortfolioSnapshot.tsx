import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ValueGraph } from '@/components/marketData/ValueGraph';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  calculateGainUpToPoint,
  calculatePerformance,
  calculatePerformanceUpToPoint,
  mapPerformanceToChartData,
} from '@/domain/invest/accountPerformance';
import type { InvestPerformanceWindow } from '@/domain/invest/endpoints';
import { usePerformanceWindowPolling } from '@/domain/invest/usePerformanceWindowPolling';
import type { ChartRange } from '@/domain/marketData/endpoints';
import './strings';

const WINDOWS: Record<ChartRange, InvestPerformanceWindow> = {
  '1d': 'DAY',
  '1w': 'WEEK',
  '1m': 'MONTH',
  '1y': 'YEAR',
  all: 'ALL',
};

/** What all shares of the customer are worth, and how that went. */
export function PortfolioSnapshot({ accountId }: { accountId: string }) {
  const [range, setRange] = useState<ChartRange>('1d');
  const performance = usePerformanceWindowPolling(accountId, WINDOWS[range]);
  const { data, currentData: window, error } = performance;
  const latest = data?.balance_history?.at(-1);
  const points = window && mapPerformanceToChartData(window.balance_history ?? []);
  if (data && !latest) return <NothingYet />;
  return (
    <Box marginHorizontal="gutter" marginBottom="l">
      <ValueGraph
        points={points}
        hasFailed={error !== undefined}
        latest={latest?.balance}
        changeUpTo={(selected) => {
          const point = selected ?? points?.at(-1);
          const percent = selected
            ? calculatePerformanceUpToPoint(window, selected)
            : calculatePerformance(window, window?.balance_history?.at(-1));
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

/** For a new account, whose chart would be empty. */
const NothingYet = () => (
  <Box marginHorizontal="gutter" marginBottom="l" testID="invest-portfolio-empty">
    <Text variant="title-xxl-bold" color="contentPrimary">
      {toCurrencyFormat(0)}
    </Text>
    <Text variant="title-s-regular" color="contentSecondary">
      {templateTs1('investPortfolioEmpty')}
    </Text>
  </Box>
);

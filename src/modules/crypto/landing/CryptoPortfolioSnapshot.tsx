import { useState } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { ValueGraph } from '@/components/marketData/ValueGraph';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCryptoPortfolioQuery } from '@/domain/crypto/cryptoApi';
import type { CryptoPortfolioBalancePoint } from '@/domain/crypto/endpoints';
import type { ChartRange } from '@/domain/marketData/endpoints';
import { usePricePolling } from '@/domain/marketData/usePricePolling';
import './strings';

const toChartPoint = ({ as_of_ts, usd_value, ...changes }: CryptoPortfolioBalancePoint) => ({
  date: new Date(as_of_ts),
  value: usd_value,
  ...changes,
});

/** What all coins of the customer are worth, and how that went. */
export function CryptoPortfolioSnapshot({ cryptoId }: { cryptoId: string }) {
  const [period, setPeriod] = useState<ChartRange>('1d');
  const { currentData, data, error } = useGetCryptoPortfolioQuery(
    { crypto_id: cryptoId, period },
    usePricePolling(),
  );
  const points = currentData?.historical_balances.map(toChartPoint);
  return (
    <ValueGraph
      header={
        <Text variant="title-m-bold" color="contentSecondary" accessibilityRole="header">
          {templateTs1('cryptoPortfolioLabel')}
        </Text>
      }
      points={points}
      hasFailed={error !== undefined}
      latest={data?.usd_value}
      // The service knows what was paid in between, which is no gain.
      changeUpTo={(selected) => {
        const point = selected ?? points?.at(-1);
        return point && { dollars: point.usd_change, percent: point.percent_change };
      }}
      range={period}
      onRangeChange={setPeriod}
      color="productCryptoPrimary"
      chartLabel={templateTs1('cryptoPortfolioChartLabel')}
      testID="crypto-portfolio"
    />
  );
}

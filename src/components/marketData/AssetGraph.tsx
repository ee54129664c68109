import { skipToken } from '@reduxjs/toolkit/query/react';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getCurrencyName } from '@/domain/crypto/cryptoOrders';
import { useGetInvestInstrumentQuery } from '@/domain/invest/investApi';
import type { ChartRange } from '@/domain/marketData/endpoints';
import { percentBetween } from '@/domain/marketData/performance';
import { useAssetPrices } from '@/domain/marketData/useAssetPrices';
import { CoinIcon } from './CoinIcon';
import { InvestLogoWithFallback } from './InvestLogoWithFallback';
import { ValueGraph } from './ValueGraph';

interface AssetGraphProps {
  symbol: string;
  /** "CRYPTOCURRENCY" is a coin, anything else is traded on an exchange. */
  type: string;
}

/** The top of an asset's page: what it costs, and how that went. */
export function AssetGraph({ symbol, type }: AssetGraphProps) {
  const [range, setRange] = useState<ChartRange>('1d');
  const isCoin = type === 'CRYPTOCURRENCY';
  const prices = useAssetPrices(isCoin ? 'cryptocurrencies' : 'equities', symbol, range);
  const { points, latest, hasFailed } = prices;
  const base = points?.[0]?.value;
  return (
    <ValueGraph
      header={isCoin ? <CryptoHeader symbol={symbol} /> : <AssetHeader symbol={symbol} />}
      points={points}
      hasFailed={hasFailed}
      latest={latest}
      formatLatest={isCoin ? undefined : (price) => templateTs1('sharePrice', { price })}
      changeUpTo={(point) => {
        const value = point?.value ?? latest;
        if (base === undefined || value === undefined) return undefined;
        return { dollars: value - base, percent: percentBetween(base, value) };
      }}
      range={range}
      onRangeChange={setRange}
      color={isCoin ? 'productCryptoPrimary' : 'productInvestPrimary'}
      chartLabel={templateTs1('assetGraphLabel')}
      testID="asset-graph"
    />
  );
}

/** Names a coin above its figures. */
export const CryptoHeader = ({ symbol }: { symbol: string }) => (
  <HeaderLine name={getCurrencyName(symbol)} symbol={symbol}>
    <CoinIcon symbol={symbol} />
  </HeaderLine>
);

/** The same for a share or fund. */
export function AssetHeader({ symbol }: { symbol: string }) {
  const { currentData, isLoading } = useGetInvestInstrumentQuery(symbol || skipToken);
  return (
    <HeaderLine name={currentData?.name} symbol={symbol} isLoading={isLoading}>
      {isLoading ? (
        <CircleWell skeleton />
      ) : (
        <InvestLogoWithFallback logoUrl={currentData?.logo_url} testID="asset-header-logo" />
      )}
    </HeaderLine>
  );
}

interface HeaderLineProps {
  name?: string;
  symbol: string;
  isLoading?: boolean;
  children: React.ReactNode;
}

const HeaderLine = ({ name = '', symbol, isLoading, children }: HeaderLineProps) => (
  <Box flexDirection="row" alignItems="center" gap="s" marginBottom="s">
    {children}
    <Box flex={1}>
      <Text
        variant="title-m-bold"
        color="contentPrimary"
        accessibilityRole="header"
        skeleton={isLoading}
        skeletonOptions={{ width: 140 }}
      >
        {name || symbol}
      </Text>
      {name ? (
        <Text variant="title-xs-regular" color="contentSecondary">
          {symbol}
        </Text>
      ) : null}
    </Box>
  </Box>
);

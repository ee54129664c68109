/*
 * Shows Bitcoin and Ethereum as tiles with name, latest price, change over the day and a small
 * chart. Each tile loads its own prices, so one can fail or lag while the other is complete.
 * Pressing a tile reports its symbol to the parent, which decides what follows. The tiles stand
 * side by side, or one above the other when useIsEnlarged says so.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { DynamicLineChart } from 'vantu-ui/molecules/charts/DynamicLineChart';
import { CoinIcon } from '@/components/marketData/CoinIcon';
import { PerformanceLabel } from '@/components/PerformanceLabel';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getCurrencyName } from '@/domain/crypto/cryptoOrders';
import { dateTextFormatter } from '@/domain/marketData/chartRanges';
import { calculateAssetPerformanceUpToPoint } from '@/domain/marketData/performance';
import { useAssetPrices } from '@/domain/marketData/useAssetPrices';
import '@/components/marketData/strings';

interface CryptoGraphTilesProps {
  onPress: (symbol: string) => void;
}

/** The coins, each with how its day went. */
export const CryptoGraphTiles = ({ onPress }: CryptoGraphTilesProps) => (
  <Box flexDirection={useIsEnlarged() ? 'column' : 'row'} alignSelf="stretch" gap="s">
    <CryptoGraphTile symbol="BTC" onPress={onPress} testID="crypto-bitcoin-graph" />
    <CryptoGraphTile symbol="ETH" onPress={onPress} testID="crypto-ethereum-graph" />
  </Box>
);

/**
 * Takes over onPress unchanged; the tile fills in its own symbol when pressed.
 */
interface CryptoGraphTileProps extends CryptoGraphTilesProps {
  symbol: string;
  testID: string;
}

/**
 * Given to the chart and to the box around it, so the space is the same before and after the
 * points arrive.
 */
const CHART_HEIGHT = 64;

function CryptoGraphTile({ symbol, onPress, testID }: CryptoGraphTileProps) {
  // The range must match the one given to dateTextFormatter below, or the chart's dates would be
  // formatted for another span.
  const { latest, points, hasFailed } = useAssetPrices('cryptocurrencies', symbol, '1d');
  // Measures the day's points against the latest price; when it gives undefined, the label is left
  // out.
  const change = calculateAssetPerformanceUpToPoint(points, latest);
  // A failure ends the skeleton, and the default text then stands in for the price. Comparing with
  // undefined lets a price of 0 count as loaded.
  const isLoading = latest === undefined && !hasFailed;
  // The change and the chart sit in boxes that hold 24 and 64 points of height even when empty, so
  // tiles keep their size while data comes in.
  return (
    <PressableContainer
      flex={1}
      padding="s"
      borderRadius={16}
      backgroundColor="backgroundSecondary"
      onPress={() => onPress(symbol)}
      analytics={['CryptoGraphTile', { symbol }]}
      testID={testID}
    >
      <Box flexDirection="row" alignItems="center" gap="xs" marginBottom="s">
        <CoinIcon symbol={symbol} />
        <Text flex={1} variant="title-s-bold" color="contentPrimary" numberOfLines={1}>
          {getCurrencyName(symbol)}
        </Text>
      </Box>
      <Text
        variant="title-s-bold"
        color="contentPrimary"
        numberOfLines={1}
        skeleton={isLoading}
        skeletonOptions={{ width: 96 }}
      >
        {latest === undefined ? templateTs1('currencyDefaultValue') : toCurrencyFormat(latest)}
      </Text>
      <Box minHeight={24}>
        {change === undefined ? null : <PerformanceLabel performance={change} />}
      </Box>
      <Box height={CHART_HEIGHT}>
        {points?.length ? (
          <DynamicLineChart
            compact
            data={points}
            color="productCryptoPrimary"
            height={CHART_HEIGHT}
            lineWidth={2}
            formatDate={dateTextFormatter('1d')}
            formatValue={toCurrencyFormat}
          />
        ) : null}
      </Box>
    </PressableContainer>
  );
}

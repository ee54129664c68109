/*
 * Greets people without an investing account with a headline, a carousel of shares and a button to
 * the search. One weekly market query supplies the tiles, and its hook is exported so that the
 * small print can date the same reply. A tile's tap leads to the details of its share. The
 * entrance animation lives in a wrapper around the tile, which keeps the tile itself free of
 * motion.
 */
import { Animated } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Carousel } from 'vantu-ui/molecules/carousel/Carousel';
import { DynamicLineChart } from 'vantu-ui/molecules/charts/DynamicLineChart';
import { useGlide } from 'vantu-ui/motion/useGlide';
import { InvestLogoWithFallback } from '@/components/marketData/InvestLogoWithFallback';
import { PerformanceLabel } from '@/components/PerformanceLabel';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LEAST_ORDER } from '@/domain/invest/sellThresholds';
import { dateTextFormatter } from '@/domain/marketData/chartRanges';
import type { CarouselEquity } from '@/domain/marketData/endpoints';
import { useGetMarketDataCarouselQuery } from '@/domain/marketData/marketDataApi';
import { toChartPoint } from '@/domain/marketData/performance';
import type { InvestNavigation } from '../routes';
import './strings';

/** The small print names the time of the same reply. */
export const useShownEquities = () => useGetMarketDataCarouselQuery({ period: '1w' });

/**
 * Width and height of a tile, also given to the carousel as its item width and height. The chart
 * box takes 164 of it, which leaves 76 for the row with name and logo.
 */
const TILE = 240;

/** What investing is about, for who has no account. */
export function FTUXHero({ navigation }: { navigation: InvestNavigation }) {
  // Undefined until a reply is there: the carousel then gets an empty list together with its
  // loading flag. A reply without equities also gives an empty list, but no longer counts as
  // loading.
  const { data } = useShownEquities();
  return (
    <Box marginBottom="l">
      <Text
        variant="title-xxl-bold-corvel"
        color="contentPrimary"
        textAlign="center"
        accessibilityRole="header"
        marginHorizontal="gutter"
        marginBottom="m"
      >
        {templateTs1('investLandingFTUXHeader', { minBuyAmount: LEAST_ORDER })}
      </Text>
      <Carousel
        infinite
        data={data?.equities ?? []}
        isLoading={!data}
        renderItem={({ item }) => (
          <AnimatedChartCarouselTile
            equity={item}
            onPress={() => navigation.navigate('AssetDetails', { symbol: item.symbol })}
          />
        )}
        itemWidth={TILE}
        height={TILE}
        gap="s"
        paddingHorizontal="gutter"
        marginBottom="m"
        includePagination={false}
        testID="invest-ftux-carousel"
      />
      <Box marginHorizontal="gutter">
        <Button
          color="productInvest"
          onPress={() => navigation.navigate('AssetSearch')}
          analytics={['InvestFTUXAssetSearchButton']}
          testID="invest-ftux-search-button"
        >
          {templateTs1('investLandingFTUXSearchButton')}
        </Button>
      </Box>
    </Box>
  );
}

/**
 * The press handler comes with the symbol already bound, so a tile knows nothing of navigation.
 */
interface ChartCarouselTileProps {
  equity: CarouselEquity;
  onPress: () => void;
}

/** Fades in and grows once it is there. */
const AnimatedChartCarouselTile = (tile: ChartCarouselTileProps) => (
  <Animated.View style={useAnimatedTileStyle()}>
    <ChartCarouselTile {...tile} />
  </Animated.View>
);

/**
 * Kept outside the hook, so each render passes the same object to the glide.
 */
const ARRIVAL = { from: 0, durationMs: 400 };

/**
 * Called while a tile's wrapper renders, so every tile has a progress of its own and doesn't share
 * one with its neighbours.
 */
function useAnimatedTileStyle() {
  const progress = useGlide(1, ARRIVAL);
  // One value drives both effects, which keeps them in step: at a progress of 0.5 the tile is half
  // opaque and has a scale of 0.85, at 1 it is opaque and full size.
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.7, 1] });
  return { opacity: progress, transform: [{ scale }] };
}

/** A share, and how its week went. */
function ChartCarouselTile({ equity, onPress }: ChartCarouselTileProps) {
  // The defaults stand in for undefined fields: a missing performance is shown as 0, and missing
  // prices leave the chart's box empty. That box keeps its height of 164, so the name stays in the
  // same place on every tile.
  const { name, symbol, performance = 0, historical_prices = [] } = equity;
  const testID = `invest-ftux-${symbol}`;
  return (
    <PressableContainer
      width={TILE}
      height={TILE}
      borderRadius={16}
      overflow="hidden"
      justifyContent="space-between"
      style={{ backgroundColor: equity.background_color }}
      onPress={onPress}
      analytics={['InvestFTUXCarouselTile', { symbol }]}
      testID={testID}
    >
      <Box height={164} paddingHorizontal="m" justifyContent="center">
        {historical_prices.length > 0 ? (
          <DynamicLineChart
            compact
            data={historical_prices.map(toChartPoint)}
            color="white"
            height={112}
            lineWidth={4}
            formatDate={dateTextFormatter('1w')}
            formatValue={toCurrencyFormat}
            testID={`${testID}-chart-carousel-tile`}
          />
        ) : null}
      </Box>
      <Box flexDirection="row" alignItems="center" gap="s" padding="m">
        <Box flex={1}>
          <Text variant="title-s-bold" color="white" numberOfLines={1}>
            {name}
          </Text>
          <PerformanceLabel
            performance={performance}
            primaryColorPositive="white"
            primaryColorNegative="white"
            iconColorPositive="white"
            iconColorNegative="white"
          />
        </Box>
        <InvestLogoWithFallback logoUrl={equity.image_url} testID={`${testID}-logo`} />
      </Box>
    </PressableContainer>
  );
}

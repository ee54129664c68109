/*
 * Draws the line under the value of a market card: the day's performance in an open market, or a
 * moon icon with a label in a closed one. Each card wraps it to add its own colours and test ID.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { PerformanceLabel } from '@/components/PerformanceLabel';

export type MarketState = 'MARKET_OPEN' | 'MARKET_CLOSED';

export type CardSubheaderProps = {
  state: MarketState;
  openMarketSuffix: string;
  closedMarketLabel: string;
  /** Percent, if it is known. */
  performance?: number;
};

type MarketCardSubheaderProps = CardSubheaderProps & {
  gainColor: ColorKey;
  lossColor: ColorKey;
  /**
   * Goes to the moon icon alone, so it can be found only while the market is closed.
   */
  testID: string;
};

/** How the day went for what the customer holds, as long as there is trade. */
export function MarketCardSubheader(props: MarketCardSubheaderProps) {
  const { state, openMarketSuffix, closedMarketLabel, performance, testID, gainColor, lossColor } =
    props;
  // Closed wins over a known performance, which is then not shown.
  if (state !== 'MARKET_CLOSED') {
    // Only undefined means unknown; a performance of 0 is still drawn.
    return performance === undefined ? null : (
      <PerformanceLabel
        performance={performance}
        openMarketSuffix={openMarketSuffix}
        primaryColorPositive={gainColor}
        primaryColorNegative={lossColor}
        style={{ marginTop: 0 }}
      />
    );
  }
  return (
    <Box flexDirection="row" alignItems="center" gap="tiny">
      <VANTUIcon name="GraphsMoon" size="xxs" color="contentTertiary" testID={testID} />
      <Text variant="title-xs-regular" color="contentTertiary">
        {closedMarketLabel}
      </Text>
    </Box>
  );
}

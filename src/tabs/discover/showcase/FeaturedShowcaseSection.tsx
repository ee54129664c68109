/*
 * Shows the large tiles in a carousel and keeps account of them. The cards come from
 * useFeaturedShowcaseCards; the displayed ones are reported to analytics and marked as seen when
 * the screen loses focus. Two flags decide whether the tiles move by themselves and whether they
 * can be collapsed. Apart from the tiles, useOpenPowerUp opens the power-up screen when the route
 * asked for it.
 */
import { useIsFocused } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { Carousel } from 'vantu-ui/molecules/carousel/Carousel';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import {
  FEATURED_TILE_HEIGHT,
  FeaturedShowcaseTile,
} from '@/components/discover/featured/FeaturedShowcaseTile';
import { useReportTiles } from '@/components/discover/featured/useReportTiles';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { baseLogger } from '@/core/logger/baseLogger';
import { useBlurEffect } from '@/core/navigation/useBlurEffect';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { getSessionCount } from '@/core/session/sessionCount';
import { getLaunchArgument } from '@/core/settings/environment';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectUserCampaignsPowerUpTileNonStarterBonus,
  useUserCampaigns,
} from '@/domain/points/pointsApi';
import type { DiscoverRoutes } from '../routes';
import { useFeaturedShowcaseCards } from './useFeaturedShowcaseCards';

const logger = baseLogger.extend('Features Showcase Section');

type Props = {
  /** Opens what raises rewards at Grovane. */
  triggerSheet: boolean;
  navigation: NativeStackNavigationProp<DiscoverRoutes, 'Discover'>;
};

/** The large tiles at the top of the page, a few at a time; nothing where there are none. */
export function FeaturedShowcaseSection(props: Props) {
  // Called ahead of the early return below, so that the screen opens even for someone without
  // tiles.
  useOpenPowerUp(props);
  const isMoving = useBooleanFlag('user-can-view-animated-featured-carousel') === true;
  const isCollapsible = useBooleanFlag('user-can-view-collapsible-featured-tile') === true;
  // One state for the whole carousel: the arrow of one tile collapses or expands them all.
  const [isCollapsed, setIsCollapsed] = useState(false);
  const isFocused = useIsFocused();
  const { width } = useThemedWindowDimensions();
  const { spacing } = useDesignTheme();
  const { isLoading, showcaseCards, displayedCards, markCarouselCardsSeen } =
    useFeaturedShowcaseCards({
      userSessionCount: useAppSelector(getSessionCount),
      automaticMarkSeenOnAppBackground: true,
    });

  useReportTiles('FeaturedShowcaseTile', {
    cards: displayedCards,
    isLoading,
    properties: { AutoScrollEnabled: isMoving },
  });
  // Leaving during loading marks nothing, as the displayed cards may not be the final ones yet.
  useBlurEffect(() => {
    if (isLoading) return;
    const ids = displayedCards.map(({ promotionId }) => promotionId);
    logger.debug('Marking seen feature card items on tab unfocused:', { ids });
    markCarouselCardsSeen(ids);
  });

  // Has to stay below the hooks, because React needs the same ones on every render.
  if (displayedCards.length === 0) return null;
  // For end-to-end tests a launch argument puts all cards into the carousel. Reporting and marking
  // as seen still go by displayedCards.
  const tiles = getLaunchArgument('e2eShouldDisplayAllFeaturedTiles')
    ? showcaseCards
    : displayedCards;
  // A single tile never moves, nor do collapsible ones. The width follows from this: on a window
  // of 390 with a spacing.m of 16, a tile is 390 - 4 * 16 = 326 wide if they move and 390 - 2 * 16
  // = 358 if not.
  const movesOn = isMoving && !isCollapsible && displayedCards.length > 1;
  // The number in the outer testID counts all showcase cards, not just the displayed ones.
  return (
    <Box marginBottom="l" testID={`featured-tile-carousel-${showcaseCards.length}`}>
      <Carousel
        // Begins with the first tile, whichever were known first.
        key={String(isLoading)}
        data={tiles}
        isLoading={isLoading}
        infinite={!isCollapsible}
        autoScroll={movesOn && isFocused && !isLoading}
        // Where the tiles move by themselves, the next one looks in from the side.
        itemWidth={width - (movesOn ? 4 : 2) * spacing.m}
        paddingHorizontal={movesOn ? 'huge' : 'm'}
        gap="m"
        height={isCollapsed ? undefined : FEATURED_TILE_HEIGHT}
        renderItem={({ item }) => (
          <FeaturedShowcaseTile
            card={item}
            isLoading={isLoading}
            isCollapsed={isCollapsed}
            onArrowPress={isCollapsible ? () => setIsCollapsed(!isCollapsed) : undefined}
            analyticsProps={{ AutoScrollEnabled: isMoving }}
          />
        )}
        analytics={['FeaturedTileCarousel']}
        testID="featured-tile-carousel"
      />
    </Box>
  );
}

/** Once the campaigns are known, and once only. */
function useOpenPowerUp({ triggerSheet, navigation }: Props) {
  // The screen opens when loading has ended, whether or not a campaign was found.
  const { isLoading } = useUserCampaigns();
  const campaign = useAppSelector(selectUserCampaignsPowerUpTileNonStarterBonus);
  const open = useOpenRoute('Points', {
    screen: 'PowerUpPointsInterstitial',
    params: { id: campaign?.campaign_id ?? '' },
  });
  // An effect event sees the latest open and navigation without being a dependency, so a new
  // function on some render doesn't run the effect again.
  const openOnce = useEffectEvent(() => {
    open();
    // Takes the request out of the route once it is met. If triggerSheet stayed true, another
    // round of loading would open the screen again.
    navigation.setParams({ hasPointsFeatureSheet: undefined });
  });
  useEffect(() => {
    if (triggerSheet && !isLoading) openOnce();
  }, [triggerSheet, isLoading]);
}

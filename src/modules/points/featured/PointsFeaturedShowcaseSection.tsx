/*
 * Gathers the cards that several hooks offer, lets `getShowcaseCardsToDisplay` choose among them
 * by session count, reports the chosen ones and shows them in a carousel. With nothing chosen, the
 * section takes no space. A flag decides whether the tiles can be folded, and all of them fold
 * together.
 */
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { Carousel } from 'vantu-ui/molecules/carousel/Carousel';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import {
  FEATURED_TILE_HEIGHT,
  FeaturedShowcaseTile,
} from '@/components/discover/featured/FeaturedShowcaseTile';
import { useReportTiles } from '@/components/discover/featured/useReportTiles';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { getSessionCount } from '@/core/session/sessionCount';
import { getLaunchArgument } from '@/core/settings/environment';
import { useAppSelector } from '@/core/store/hooks';
import {
  type FeaturedShowcaseCard,
  getShowcaseCardsToDisplay,
} from '@/domain/discover/FeaturedShowcaseCard';
import {
  useDisplayPointsCashCrossSellPromoShowcaseCard,
  useDisplayPointsShowcaseCard,
} from './campaignCards';
import { useDisplayMilPointsGiveawayCard } from './useDisplayMilPointsGiveawayCard';
import { useDisplayReferAFriendCard } from './useDisplayReferAFriendCard';

const TEST_ID = 'points-featured-tile-carousel';

/** What earns points just now, a few large tiles side by side. */
export function PointsFeaturedShowcaseSection() {
  const { isLoading, candidates } = useCandidates();
  const cards = getShowcaseCardsToDisplay(candidates, useAppSelector(getSessionCount));
  const isCollapsible = useBooleanFlag('user-can-view-collapsible-featured-tile') === true;
  // Has to come before the early return, as hooks can't be called conditionally. It therefore also
  // runs when there are no cards.
  useReportTiles('PointsScreenFeaturedShowcaseTile', { cards, isLoading });
  if (cards.length === 0) return null;
  return (
    <Tiles
      // A change of the flag folds or unfolds them all.
      key={String(isCollapsible)}
      cards={getLaunchArgument('e2eShouldDisplayAllFeaturedTiles') ? candidates : cards}
      isCollapsible={isCollapsible}
      isLoading={isLoading}
    />
  );
}

function useCandidates() {
  // Applies to the giveaway and the referral, which are kept from customers who aren't active
  // banking users.
  const skip = !useAppSelector(selectIsBankingActiveUser);
  const giveaway = useDisplayMilPointsGiveawayCard({ skip });
  const powerUps = useDisplayPointsShowcaseCard();
  const cashOffer = useDisplayPointsCashCrossSellPromoShowcaseCard();
  const referral = useDisplayReferAFriendCard({ skip });
  // The giveaway is left out of the sum because its hook reports `isLoading` as false in each
  // case. The order of the candidates is giveaway, power-ups, cash offer, referral, and a hook
  // without a card leaves no gap.
  return {
    isLoading: powerUps.isLoading || cashOffer.isLoading || referral.isLoading,
    candidates: [giveaway.card, ...powerUps.cards, cashOffer.card, referral.card].filter(
      (card) => card !== undefined,
    ),
  };
}

interface TilesProps {
  cards: FeaturedShowcaseCard[];
  /**
   * Decides more than the arrow: tiles that can fold start folded, and their carousel has no fixed
   * height and doesn't loop.
   */
  isCollapsible: boolean;
  isLoading: boolean;
}

function Tiles({ cards, isCollapsible, isLoading }: TilesProps) {
  // One state for all tiles, so the arrow on one folds or unfolds the others too. `useState` reads
  // `isCollapsible` on mount only, which is why the parent changes the key when the flag changes.
  const [isCollapsed, setIsCollapsed] = useState(isCollapsible);
  const { width } = useThemedWindowDimensions();
  const { spacing } = useDesignTheme();
  // A single tile keeps the margins of the screen. Several get a negative margin of `spacing.m` on
  // both sides and the same amount back as padding inside the carousel. The item width is the same
  // in both cases: a window of 400 with a spacing of 16 gives 368.
  const isSingle = cards.length === 1;
  return (
    <Box
      marginBottom="l"
      // Several run to the edges of the screen.
      style={isSingle ? undefined : { marginHorizontal: -spacing.m }}
      testID={`${TEST_ID}-box`}
    >
      <Carousel
        data={cards}
        infinite={!isCollapsible}
        height={isCollapsible ? undefined : FEATURED_TILE_HEIGHT}
        itemWidth={width - 2 * spacing.m}
        gap="m"
        paddingHorizontal={isSingle ? undefined : 'm'}
        renderItem={({ item }) => (
          <FeaturedShowcaseTile
            card={item}
            isLoading={isLoading}
            isCollapsed={isCollapsed}
            onArrowPress={isCollapsible ? () => setIsCollapsed(!isCollapsed) : undefined}
          />
        )}
        analytics={['PointsFeaturedTileCarousel']}
        testID={TEST_ID}
      />
    </Box>
  );
}

import { useState } from 'react';
import { SectionHeadings } from 'vantu-ui/accessibility/headingLevel';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { Carousel } from 'vantu-ui/molecules/carousel/Carousel';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useComponentTimeTracking } from '@/core/monitoring/timeTrackers';
import { useBlurEffect } from '@/core/navigation/useBlurEffect';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useOfferPress } from '@/domain/rewards/offerAccess';
import type { RewardOfferTileItem } from '@/domain/rewards/offerTiles';
import { DebitRewardsCta } from '@/modules/rewards/offers/DebitRewardsCta';
import { RewardsOffersDetailsSheet } from '@/modules/rewards/offers/RewardsOffersDetailsSheet';
import { SECTION_ENTRANCE } from '../CardsSection';
import { CarouselOfferTile, RewardsOffersCarouselCtaTile } from './offerTiles';
import { RewardsShowcase } from './RewardsShowcase';
import { useRewardOffersCarouselOffers } from './useRewardOffersCarouselOffers';
import './strings';

const TILE_HEIGHT = 168;

/** A few offers of the debit card, and for those without one the way to it. */
export function TrendingOffersCarousel() {
  const trending = useRewardOffersCarouselOffers({ automaticMarkSeenOnAppBackground: true });
  const { offers, access, isLoading, hasFailed, markCarouselTilesSeen } = trending;
  const canViewCTA = access === 'open account';
  const { actionSheetRef, openSheet } = useSheet();
  const [shown, setShown] = useState<RewardOfferTileItem>();

  useLoadEvent('TrendingOffersCarousel', { status: isLoading ? 'loading' : 'loaded' });
  useBlurEffect(() => {
    if (!isLoading) markCarouselTilesSeen(offers.map(({ id }) => id));
  });

  const press = useOfferPress((offer) => {
    setShown(offer);
    openSheet();
  });
  if (offers.length === 0 && !isLoading && !hasFailed) return null;
  return (
    <Box marginBottom="l" testID="trending-offers">
      <SectionTitle
        title={templateTs1('trendingOffersTitle')}
        subtitle={templateTs1(
          canViewCTA ? 'trendingOffersXSellSubtitle' : 'trendingOffersSubtitle',
        )}
        marginHorizontal="gutter"
        testID="trending-offers"
      />
      {isLoading ? (
        <CarouselSkeleton canViewCTA={canViewCTA} tileHeight={TILE_HEIGHT} />
      ) : (
        <AnimatedBox entering={SECTION_ENTRANCE} disabledExiting>
          {hasFailed ? (
            <Box marginHorizontal="gutter">
              <SectionHeadings>
                <LoadFailedCard
                  title={templateTs1('trendingOffersFailed')}
                  testID="trending-offers-failed"
                />
              </SectionHeadings>
            </Box>
          ) : null}
          <OfferTiles offers={offers} isHolder={access === 'use'} onPress={press} />
          {canViewCTA ? <DebitRewardsCta /> : <RewardsShowcase />}
        </AnimatedBox>
      )}
      <RewardsOffersDetailsSheet actionSheetRef={actionSheetRef} offer={shown} />
    </Box>
  );
}

type OfferTilesProps = {
  offers: RewardOfferTileItem[];
  isHolder: boolean;
  onPress: (offer: RewardOfferTileItem) => void;
};

/** Two beside each other, or one on an enlarged page; after the last one, holders of the card go on to what is nearby. */
function OfferTiles({ offers, isHolder, onPress }: OfferTilesProps) {
  const { width } = useThemedWindowDimensions();
  const { spacing } = useDesignTheme();
  const isEnlarged = useIsEnlarged();
  const hasMap = useBooleanFlag('user-can-view-upside-map') === true;
  const openMap = useOpenRoute('Rewards', { screen: 'UpsideRewardsScreen' });
  if (offers.length === 0) return null;
  const roomForTwo = width - 2 * spacing.m - spacing.s;
  const size = { width: isEnlarged ? roomForTwo : roomForTwo / 2, height: TILE_HEIGHT };
  const tiles: (RewardOfferTileItem | 'nearby')[] =
    isHolder && hasMap ? [...offers, 'nearby'] : offers;
  return (
    <Carousel
      data={tiles}
      renderItem={({ item }) =>
        item === 'nearby' ? (
          <RewardsOffersCarouselCtaTile
            {...size}
            icon="AccountLocateAtm"
            message={templateTs1('trendingOffersNearYou')}
            onPress={openMap}
            analytics={['TrendingOffersNearYouTile']}
            testID="trending-offers-near-you"
          />
        ) : (
          <CarouselOfferTile {...size} offer={item} onPress={() => onPress(item)} />
        )
      }
      itemWidth={size.width}
      gap="s"
      paddingHorizontal="m"
      includePagination={false}
      testID="trending-offers-carousel"
    />
  );
}

type CarouselSkeletonProps = { canViewCTA: boolean; tileHeight: number };

function CarouselSkeleton({ canViewCTA, tileHeight }: CarouselSkeletonProps) {
  useComponentTimeTracking({ key: 'Trending Offers Carousel' });
  return (
    <Box marginHorizontal="gutter" gap="m" testID="trending-offers-skeleton">
      <Box flexDirection="row" gap="m">
        <Skeleton flex={1} height={tileHeight} borderRadius={16} />
        <Skeleton flex={1} height={tileHeight} borderRadius={16} />
      </Box>
      {canViewCTA ? <Skeleton height={44} borderRadius={16} /> : null}
    </Box>
  );
}

/*
 * Draws a section of nearby offers: a small pressable map above a sideways row of cards. The
 * position leads to the offers, and one shortened list feeds both the markers and the cards, so
 * the two agree. A press on the map opens the full screen, whereas a press on a card hands the
 * offer's id to the parent. The mark for active offers is exported from here so that the full list
 * shows the same one.
 */
import { ScrollView } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { OffersMap } from '@/components/map/OffersMap';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectUserGlobalBoost } from '@/domain/points/pointsApi';
import type { UpsideOffer } from '@/domain/rewards/endpoints';
import { useUpsideOffers } from '@/domain/rewards/upsideOffersApi';
import { getUpsideDiscountOffer } from '@/domain/rewards/upsidePrices';
import { useGetGeoLocation } from '@/domain/rewards/useGetGeoLocation';
import { RewardsMerchantIcon } from '../offers/RewardsMerchantIcon';
import '../strings';
import { markerOf } from './markerOf';
import { proximityText } from './UpsideOfferDetails';

/**
 * Caps the markers and the cards together, as both are made from the same slice.
 */
const SHOWN = 5;
const MAP_HEIGHT = 100;

/** The first offers nearby, on a small map that leads to all of them. */
export function UpsideRewardsShowcase({ onPress }: { onPress: (offerId: string) => void }) {
  const { spacing } = useDesignTheme();
  const { coordinates } = useGetGeoLocation();
  const { currentData, isLoading } = useUpsideOffers(coordinates);
  const openMap = useOpenRoute('Rewards', { screen: 'UpsideRewardsScreen' });
  // Takes the offers in the order they come: of twelve the first five, of three all three. Missing
  // data becomes an empty list, so the map can be drawn without markers and the row of cards is
  // left out.
  const offers = currentData?.slice(0, SHOWN) ?? [];
  // The tile can be pressed with or without a position. With one it holds a map, which has no text
  // to read out, and so gets a label of its own. Without one the label is undefined and the tile
  // holds a cell whose visible text says where it leads. The skeleton stands below the tile, so
  // loading offers doesn't hold the map back.
  return (
    <Box marginBottom="l">
      <SectionTitle
        title={templateTs1('nearYouRewardsHeader')}
        subtitle={templateTs1('upsideRewardsShowcaseSubheader')}
        marginHorizontal="gutter"
        testID="upside-rewards-header"
      />
      <PressableContainer
        accessibilityRole="button"
        accessibilityLabel={coordinates && templateTs1('map')}
        marginHorizontal="gutter"
        marginBottom="s"
        borderRadius={16}
        overflow="hidden"
        onPress={openMap}
        analytics={['GasRewardsShowcaseMap']}
        testID="gas-reward-tile"
      >
        {coordinates ? (
          <OffersMap
            coordinates={coordinates}
            coordinateDelta={0.05}
            height={MAP_HEIGHT}
            markers={offers.map(markerOf)}
            userLocation={coordinates}
            testID="gas-reward-tile-map"
          />
        ) : (
          <SmallCell
            LeftmostColumn={<VANTUIcon name="GenericGas" product="Points" />}
            leftColumnPrimaryLabel={templateTs1('upsideRewardsSeeAll')}
            paddingHorizontal="s"
            backgroundColor="backgroundSecondary"
          />
        )}
      </PressableContainer>
      {isLoading ? <UpsideRewardCarouselSkeleton /> : null}
      {offers.length > 0 ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={{ paddingHorizontal: spacing.m, gap: spacing.s }}
          testID="upside-mini-tile-carousel"
        >
          {offers.map((offer) => (
            <UpsideMiniTile
              key={offer.offer_id}
              offer={offer}
              onPress={() => onPress(offer.offer_id)}
            />
          ))}
        </ScrollView>
      ) : null}
    </Box>
  );
}

/**
 * A card leads with the discount rather than the merchant. Once the offer is active the mark takes
 * the whole second line, so merchant name and distance give way to it and the icon is what still
 * points to the merchant.
 */
function UpsideMiniTile({ offer, onPress }: { offer: UpsideOffer; onPress: () => void }) {
  const { merchant_name: merchant, merchant_logo_url, isActive } = offer;
  // The selector hook stands inside the call's arguments but still runs on every render, as the
  // rules of hooks demand. The same text goes to the label and to analytics, so what is reported
  // is what was shown, boost included.
  const text = getUpsideDiscountOffer(offer.discounts, useAppSelector(selectUserGlobalBoost));
  return (
    <Card
      width={260}
      marginBottom="none"
      animation="scale"
      onPress={onPress}
      analytics={['GasRewardsShowcaseMiniTile', { merchant, offer: text }]}
      testID={`upside-mini-tile-card-${merchant}`}
    >
      <SmallCell
        chevron={false}
        LeftmostColumn={
          <RewardsMerchantIcon merchant={merchant} merchantLogo={merchant_logo_url} size="sxl" />
        }
        leftColumnPrimaryLabel={text}
        LeftColumnSecondary={
          isActive ? (
            <ActiveMark />
          ) : (
            <Text variant="title-xs-regular" color="contentSecondary" numberOfLines={1}>
              {merchant} • {proximityText(offer)}
            </Text>
          )
        }
        testID={`upside-mini-tile-cell-${merchant}`}
      />
    </Card>
  );
}

/** Of an offer that the customer has claimed. */
export const ActiveMark = () => (
  <Box flexDirection="row" alignItems="center" gap="tiny">
    <Text variant="title-xs-regular" color="accentG">
      {templateTs1('active')}
    </Text>
    <VANTUIcon name="GenericCheck" color="accentG" size="s" />
  </Box>
);

/**
 * Three blocks of 160 take 480 before the gaps, more than a narrow phone is wide. The hidden
 * overflow cuts off the rest, much as the edge of the screen cuts the real row.
 */
const UpsideRewardCarouselSkeleton = () => (
  <Box flexDirection="row" gap="s" marginHorizontal="gutter" overflow="hidden">
    {[1, 2, 3].map((number) => (
      <Skeleton key={number} width={160} height={48} borderRadius={16} />
    ))}
  </Box>
);

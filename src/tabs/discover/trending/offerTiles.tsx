import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { CardPressableBox } from 'vantu-ui/molecules/cards/CardPressableBox';
import { offerBesideShop, type RewardOfferTileItem } from '@/domain/rewards/offerTiles';
import { RewardsMerchantIcon } from '@/modules/rewards/offers/RewardsMerchantIcon';

type TileSize = { width: number; height: number };

type CarouselOfferTileProps = TileSize & { offer: RewardOfferTileItem; onPress: () => void };

export const CarouselOfferTile = ({ offer, onPress, ...size }: CarouselOfferTileProps) => (
  <CardPressableBox
    {...size}
    animation="scale"
    borderRadius={16}
    borderWidth={1}
    borderColor={offer.isActive ? 'productPointsPrimary' : 'borderTertiary'}
    backgroundColor="backgroundSecondary"
    padding="m"
    justifyContent="space-between"
    onPress={onPress}
    analytics={['TrendingOfferTile', { merchant: offer.merchant, type: offer.type }]}
    testID="trending-offer-tile"
  >
    <Box flexDirection="row" justifyContent="space-between">
      <RewardsMerchantIcon merchant={offer.merchant} merchantLogo={offer.merchantLogo} />
      {offer.isActive ? (
        <VANTUIcon name="GenericCheckCircle" size="l" color="productPointsPrimary" />
      ) : null}
    </Box>
    <Box gap="tiny">
      <Text variant="title-xs-regular" color="contentSecondary" numberOfLines={2}>
        {offer.merchant}
      </Text>
      <Text variant="title-s-bold" numberOfLines={3}>
        {offerBesideShop(offer)}
      </Text>
    </Box>
  </CardPressableBox>
);

type RewardsOffersCarouselCtaTileProps = TileSize & {
  icon: IconName;
  message: string;
  onPress?: () => void;
  analytics: AnalyticsPair;
  testID: string;
};

/** Stands among the offers and leads to more of them. */
export function RewardsOffersCarouselCtaTile(props: RewardsOffersCarouselCtaTileProps) {
  const { icon, message, testID, ...card } = props;
  return (
    <CardPressableBox
      {...card}
      animation="scale"
      borderRadius={16}
      borderWidth={1}
      borderColor="borderSecondary"
      padding="m"
      gap="s"
      alignItems="center"
      justifyContent="center"
      testID={testID}
    >
      <VANTUIcon name={icon} color="contentPrimary" testID={`${testID}-icon`} />
      <Text variant="body-s-regular" textAlign="center" testID={`${testID}-message`}>
        {message}
      </Text>
    </CardPressableBox>
  );
}

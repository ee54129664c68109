import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  getTopOffer,
  selectGrovaneLockedKardAndVantuTapOffers,
  selectShowcaseFeaturedOffers,
} from '@/domain/rewards/showcaseOffers';
import { toPercent } from '@/domain/transactions/transactionFormats';
import { RewardsMerchantIcon } from '@/modules/rewards/offers/RewardsMerchantIcon';
import './strings';

const LOGOS = 4;

/** Leads to all offers, with the most that one of them gives back. */
export function RewardsShowcase() {
  const topOffer = getTopOffer(useAppSelector(selectGrovaneLockedKardAndVantuTapOffers));
  const featured = useAppSelector(selectShowcaseFeaturedOffers).slice(0, LOGOS);
  const { iconSize, spacing } = useDesignTheme();
  const isEnlarged = useIsEnlarged();
  const openOffers = useOpenRoute('Rewards', { screen: 'RewardsOffersScreen', params: {} });
  if (!topOffer) return null;
  const percentage = toPercent(topOffer);
  return (
    <Card
      gradient="greenDark"
      gradientAngle={0}
      borderColor="productPointsBorder"
      borderWidth={1}
      animation="scale"
      accessibilityRole="button"
      accessibilityLabel={templateTs1('rewardsShowcaseHeader', { percentage })}
      marginHorizontal="gutter"
      marginTop="s"
      marginBottom="none"
      onPress={openOffers}
      analytics={['RewardsShowcase']}
      testID="showcase-featured-offers"
    >
      <Box flexDirection="row" alignItems="center" gap="s" padding="xs">
        <Box flex={1} flexDirection="row" alignItems="center" gap="tiny">
          <Text variant="title-m-bold" testID="rewards-offers-title-subtitle">
            {templateTs1('rewardsShowcaseDescription', { percentage })}
          </Text>
          <VANTUIcon
            name="UtilityCellChevronRight"
            color="contentTertiary"
            size="xs"
            testID="rewards-offers-subtitle-chevron"
          />
        </Box>
        {isEnlarged ? null : (
          <Box
            flexDirection="row"
            flexWrap="wrap"
            gap="tiny"
            width={2 * iconSize._bubbleIcon.width + spacing.tiny}
          >
            {featured.map(({ offerId, merchant, logo }) => (
              <RewardsMerchantIcon
                key={offerId}
                merchant={merchant}
                merchantLogo={logo}
                size="_bubbleIcon"
              />
            ))}
          </Box>
        )}
      </Box>
    </Card>
  );
}

import type { ReactNode } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { GradientBox } from 'vantu-ui/molecules/GradientBox';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectUserCampaignsGrovanePromo } from '@/domain/points/pointsApi';
import { selectVantuGrovaneOffer } from '@/domain/rewards/rewardsOffersApi';
import { boostedPercentText } from '@/domain/rewards/upsidePrices';
import '../strings';
import { RewardsMerchantIcon } from './RewardsMerchantIcon';

/** What customers with Plus get back at Grovane, by the offer. */
export function RewardsOfferThreePercent({ onPress }: { onPress: () => void }) {
  const offer = useAppSelector(selectVantuGrovaneOffer);
  if (!offer) return null;
  const isEarning = offer.is_enrolled && !offer.offer_cap_reached;
  return (
    <GrovaneCell
      logo={offer.merchant_logo_url}
      eyebrow={templateTs1(
        isEarning ? 'rewardsThreePercentWithPlus' : 'rewardsThreePercentRedIdir',
      )}
      title={
        <Text variant="title-s-medium" testID="grovane-three-percent-pressable-cell-header">
          {templateTs1('rewardsOfferThreePercentHeader')}
        </Text>
      }
      isActive={isEarning}
      onPress={onPress}
      analytics={['RewardsOffersThreePercent', { offerId: offer.offer_id }]}
      testID="grovane-three-percent-pressable-cell"
    />
  );
}

/** The same by the campaign, which a boost may raise. */
export function RewardsCampaignGrovaneOffer({ onPress }: { onPress: () => void }) {
  const promo = useAppSelector(selectUserCampaignsGrovanePromo);
  if (!promo) return null;
  const { is_plus_active: hasPlus = false, boost_metadata: boost, payout_details } = promo;
  const isBoosted = hasPlus && Boolean(boost?.active);
  const percent = payout_details?.amount;
  return (
    <GrovaneCell
      logo={promo.logo_url}
      icon={
        isBoosted ? (
          <VANTUIcon
            name="GenericThunderBolt"
            color="productPointsPrimary"
            size="s"
            testID="boosted-icon"
          />
        ) : undefined
      }
      eyebrow={templateTs1(
        hasPlus ? 'rewardsThreePercentCampaignWithPlus' : 'rewardsThreePercentRedIdir',
      )}
      title={
        isBoosted && percent && boost?.multiplier ? (
          <Text variant="title-s-medium" testID="campaign-boost-grovane-left-secondary">
            <Text color="contentTertiary" textDecorationLine="line-through">
              {templateTs1('pointsPercentTemplate', { value: String(percent) })}
            </Text>{' '}
            <Text color="green">
              {templateTs1('pointsPercentBackTemplate', {
                value: boostedPercentText(percent, boost),
              })}
            </Text>{' '}
            {templateTs1('pointsAtGrovane')}
          </Text>
        ) : (
          <Text variant="title-s-medium" testID="campaign-grovane-left-secondary">
            {templateTs1('rewardsOfferThreePercentHeader')}
          </Text>
        )
      }
      isActive={hasPlus}
      onPress={onPress}
      analytics={['RewardsCampaignGrovaneOffer', { campaign_id: promo.campaign_id }]}
      testID="campaign-grovane-card"
    />
  );
}

type GrovaneCellProps = {
  logo?: string;
  icon?: ReactNode;
  eyebrow: string;
  title: ReactNode;
  isActive: boolean;
  onPress: () => void;
  analytics: AnalyticsPair;
  testID: string;
};

const GrovaneCell = (props: GrovaneCellProps) => (
  <Card
    gradient="grovaneBlue"
    gradientAngle={0}
    marginBottom="m"
    animation="scale"
    onPress={props.onPress}
    analytics={props.analytics}
    testID={props.testID}
  >
    <SmallCell
      chevron={false}
      marginVertical="tiny"
      LeftmostColumn={
        <RewardsMerchantIcon merchant="Grovane" merchantLogo={props.logo} size="sxl" />
      }
      LeftColumnPrimary={
        <Box flexDirection="row" alignItems="center" gap="tiny">
          {props.icon}
          <Text variant="body-micro-medium" color="contentSecondary">
            {props.eyebrow}
          </Text>
        </Box>
      }
      LeftColumnSecondary={props.title}
      RightmostColumn={props.isActive ? <ActiveBadge /> : undefined}
    />
  </Card>
);

/** The gradient shows as an outline around what covers the rest of it. */
const ActiveBadge = () => (
  <GradientBox
    colors="creditBuilderStart"
    height={32}
    borderRadius={10}
    padding="xtiny"
    testID="active-button-gradient-container"
  >
    <Box
      flex={1}
      flexDirection="row"
      alignItems="center"
      gap="tiny"
      paddingHorizontal="xs"
      borderRadius={8}
      backgroundColor="grovaneDarkBlue"
    >
      <Text variant="title-s-medium">{templateTs1('active')}</Text>
      <VANTUIcon
        name="GenericCheck"
        size="s"
        color="accentG"
        testID="active-button-trailing-icon"
      />
    </Box>
  </GradientBox>
);

/*
 * Lays out one nearby offer: header, fuel grades, map, disclaimer, claim button and the dialog for
 * the daily limit. The customer's global boost goes into both the headline discount and the
 * grades. Claiming and giving back run through useClaimOffer, whose busy flag and dialog state
 * drive the button and the dialog, while isActive on the offer decides how the button looks and
 * reads.
 */
import { ScrollView } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Header } from 'vantu-ui/molecules/Header';
import { ConfirmDialog } from 'vantu-ui/organisms/dialog/ConfirmDialog';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { MiniMap } from '@/components/map/MiniMap';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import type { Coordinates } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectUserGlobalBoost } from '@/domain/points/pointsApi';
import type { UpsideOffer } from '@/domain/rewards/endpoints';
import { getLocalizedDateTimeAndZone } from '@/domain/rewards/offerTexts';
import {
  getGradeCarouselOffers,
  getUpsideCategoryDisclaimer,
  getUpsideDiscountOffer,
  type UpsideGradeCarouselOffer,
} from '@/domain/rewards/upsidePrices';
import { RewardsMerchantIcon } from '../offers/RewardsMerchantIcon';
import '../strings';
import { useClaimOffer } from './useClaimOffer';

type Props = {
  offer: UpsideOffer;
  /** Around which place it was found. */
  near: Coordinates;
};

/** All about an offer nearby, which the customer can claim here and give back. */
export function UpsideOfferDetails({ offer, near }: Props) {
  const boost = useAppSelector(selectUserGlobalBoost);
  // One handler serves both directions. The dialog uses dailyLimit.close for its button as well as
  // for a dismissal, so both ways of leaving it end in the same state.
  const { claimOrRelease, isBusy, dailyLimit } = useClaimOffer(offer, near);
  // The header tells until when the offer runs only if it is claimed and has an end; otherwise it
  // tells the distance. The note about the next offer shows only while this one is unclaimed.
  const {
    merchant_name: merchant,
    isActive,
    location,
    consecutive_offer: next,
    offer_generated_expires_time: end,
  } = offer;
  // With no grades the whole strip is dropped. The grade serves as the React key, so it has to be
  // unique within the list.
  const grades = getGradeCarouselOffers(offer, boost);
  // The gutter is used twice, with opposite signs: as a negative margin it widens the strip past
  // the page's padding, and as inner padding it brings the first card back in line with the text.
  // Change both together. The parent has to pad by the same gutter, as UpsideOfferSheet does.
  const { spacing } = useDesignTheme();
  // In the button's analytics, claimed is the state that the press aims for, not the present one:
  // a press on an unclaimed offer sends true.
  return (
    <>
      <Header
        eyebrow={merchant}
        title={getUpsideDiscountOffer(offer.discounts, boost)}
        titleVariant="corvel"
        subheader={
          isActive && end
            ? templateTs1('upsideRewardsUntil', { time: getLocalizedDateTimeAndZone(end) })
            : proximityText(offer)
        }
        rightNode={
          <RewardsMerchantIcon
            merchant={merchant}
            merchantLogo={offer.merchant_logo_url}
            size="withoutContainer"
          />
        }
        border
        testID="upside-offer-header"
      />
      {grades.length > 0 ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          // Nothing in it takes the focus, which arrow keys need.
          tabIndex={0}
          // It runs through the margins around it to the window's edges.
          style={{ flexGrow: 0, marginHorizontal: -spacing.gutter }}
          contentContainerStyle={{ gap: 8, paddingTop: 12, paddingHorizontal: spacing.gutter }}
          testID="fuel-grades"
        >
          {grades.map((grade) => (
            <FuelGradeOfferCard key={grade.grade} {...grade} />
          ))}
        </ScrollView>
      ) : null}
      <MiniMap coordinates={location.geolocation} />
      <Text variant="title-xs-regular" color="contentSecondary" marginTop="m">
        {templateTs1(getUpsideCategoryDisclaimer(offer.offer_category))}
      </Text>
      {next && !isActive ? (
        <Text variant="title-xs-regular" color="contentSecondary" marginTop="s">
          {templateTs1('upsideRewardsConsecutive', { merchant: next.merchant_name })}
        </Text>
      ) : null}
      <Box marginTop="l">
        <Button
          variant={isActive ? 'tertiary' : 'primary'}
          color={isActive ? 'productPoints' : 'gray2'}
          loading={isBusy}
          onPress={claimOrRelease}
          analytics={['UpsideOfferClaimButton', { merchant, claimed: !isActive }]}
          testID="upside-claim-button"
        >
          {templateTs1(isActive ? 'upsideRewardsRelease' : 'upsideRewardsClaim')}
        </Button>
      </Box>
      <ConfirmDialog
        visible={dailyLimit.isVisible}
        icon="GenericHourglass"
        product="Points"
        title={templateTs1('upsideRewardsDailyLimitTitle')}
        body={templateTs1('upsideRewardsDailyLimitText')}
        onRequestClose={dailyLimit.close}
        buttons={
          <Button
            color="productPoints"
            onPress={dailyLimit.close}
            analytics={['UpsideDailyLimitOk']}
            testID="upside-daily-limit-ok"
          >
            {templateTs1('gotIt')}
          </Button>
        }
        testID="upside-daily-limit"
      />
    </>
  );
}

/**
 * toFixed rounds to one decimal and the way through Number drops a trailing zero: 2.04 becomes
 * "2.0" and then "2", while 2.36 becomes "2.4".
 */
export const proximityText = ({ proximity }: Pick<UpsideOffer, 'proximity'>) =>
  templateTs1('upsideRewardsProximityInMiles', { proximity: String(Number(proximity.toFixed(1))) });

/** What one grade of gas gives back, and what it then costs. */
function FuelGradeOfferCard({ grade, offer, fuelPrice, discountPrice }: UpsideGradeCarouselOffer) {
  // A fuel price of 0 counts as missing too. The strip may thus hold fewer cards than there are
  // grades.
  if (!offer || !fuelPrice) return null;
  // discountPrice is what comes off, not what is left to pay: with a fuelPrice of 3.5 and a
  // discountPrice of 0.25, 3.5 is struck through and 3.25 follows. If it is missing or 0, the
  // price row is left out and the grade and its offer stand alone.
  return (
    <Card marginBottom="s" paddingVertical="s" testID="fuel-grade-offer-card">
      <Text variant="title-xs-medium" color="contentSecondary" testID="fuel-grade">
        {grade}
      </Text>
      <Text variant="title-s-bold" testID="fuel-grade-offer">
        {offer}
      </Text>
      {discountPrice ? (
        <Text variant="title-xs-regular" color="contentSecondary" testID="fuel-grade-fuel-price">
          <Text
            color="contentTertiary"
            textDecorationLine="line-through"
            testID="fuel-grade-fuel-price-discount"
          >
            {safeToCurrencyFormat({ value: fuelPrice })}
          </Text>{' '}
          {safeToCurrencyFormat({ value: fuelPrice - discountPrice })}
        </Text>
      ) : null}
    </Card>
  );
}

/*
 * Builds the line that sets the plain reward, struck through, before the boosted one. One
 * component takes the boost from outside and works out the new value itself; the other finds the
 * boost in the offer and leaves the sum to boostedPercentText. Both return the bare details when
 * no boost applies, so they belong inside a Text, the only place where React Native draws strings.
 */
import { Text } from 'vantu-ui/atoms/Text';
import { safeToCurrencyFormat, toFormatValuePattern } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { GlobalBoost, VantuTapTile } from '@/domain/points/endpoints';
import type { RewardOffer } from '@/domain/rewards/endpoints';
import { boostedPercentText } from '@/domain/rewards/upsidePrices';
import '../strings';

type KardBoostDetailsProps = { offer: RewardOffer; globalBoost?: GlobalBoost; isTile?: boolean };

/** What an offer gives back, beside what it would without the boost that runs. */
export function KardBoostDetails({ offer, globalBoost, isTile = true }: KardBoostDetailsProps) {
  const { user_reward_amount: amount, reward_type } = offer;
  // A multiplier or an amount of 0 counts as missing too. Past this line both are numbers, which
  // the product below needs.
  if (!globalBoost?.active || !globalBoost.multiplier || !amount) return offer.offer_details;
  const isPercent = reward_type === 'PERCENT';
  // A percent reward is a fraction, so 0.05 becomes 5 before it is formatted. For money, cents are
  // asked for only when the value isn't whole: not for 10, but for 2.5.
  const describe = (value: number) =>
    isPercent
      ? toFormatValuePattern(value * 100)
      : safeToCurrencyFormat({ value, includeCents: !Number.isInteger(value) });
  const before = describe(amount);
  // The raw amount is multiplied, not the formatted one, so 0.05 under a boost of 1.5 gives 0.075
  // and reads 7.5%.
  const now = describe(amount * globalBoost.multiplier);
  return (
    <Text variant={isTile ? 'title-m-bold' : 'title-m-bold-corvel'} testID="kard-boost-details">
      {isTile ? null : templateTs1('pointsBoostEarn')}
      <Text
        color="contentTertiary"
        textDecorationLine="line-through"
        testID="kard-boost-details-cross-out"
      >
        {isPercent ? templateTs1('pointsPercentTemplate', { value: before }) : before}
      </Text>{' '}
      {templateTs1(isPercent ? 'pointsPercentBackTemplate' : 'pointsDollarBackTemplate', {
        value: now,
      })}
    </Text>
  );
}

type BoostDetailsProps = {
  offer: Pick<VantuTapTile, 'details' | 'payout_details' | 'boost_metadata'>;
  isTile?: boolean;
};

/** The same for an offer that is a campaign, which brings its own boost. */
export function BoostDetails({ offer, isTile = true }: BoostDetailsProps) {
  const { details, payout_details, boost_metadata: boost } = offer;
  // Already a percent, 3 for 3%, unlike the fraction in KardBoostDetails, so it goes into the
  // template as it is.
  const percent = payout_details?.amount;
  if (!boost?.active || !boost.multiplier || !percent) return details;
  return (
    <Text
      variant={isTile ? 'title-m-bold' : 'title-m-bold-corvel'}
      color="green"
      testID="boost-details"
    >
      <Text
        color={isTile ? 'greenAlpha' : 'contentTertiary'}
        textDecorationLine="line-through"
        testID="boost-details-cross-out"
      >
        {templateTs1('pointsPercentTemplate', { value: String(percent) })}
      </Text>{' '}
      {templateTs1(isTile ? 'pointsPercentBackTemplate' : 'rewardsOfferPercentCashBack', {
        value: boostedPercentText(percent, boost),
      })}
    </Text>
  );
}

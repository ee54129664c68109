/*
 * Shows one cash-back offer in full when the route carries its id and the offers around the
 * customer contain it. The id gates both hooks, first the position and then the offers near it.
 * The render then falls through three stages: the details, a skeleton, and an interstitial that
 * leads on to the whole list.
 */
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useUpsideOffers } from '@/domain/rewards/upsideOffersApi';
import { useGetGeoLocation } from '@/domain/rewards/useGetGeoLocation';
import type { RewardsScreen } from '../routes';
import '../strings';
import { UpsideOfferDetails } from './UpsideOfferDetails';

type Props = RewardsScreen<'UpsideRewardsDetailsModal' | 'GasRewardsDetails'>;

/** The offer that a reminder or a link tells of; without one, what offers nearby are about. */
export function UpsideRewardsDetailsModal({ navigation, route }: Props) {
  const offerId = route.params?.offerId;
  const { coordinates, isLooking } = useGetGeoLocation({ skip: !offerId });
  const { currentData: offers, isError } = useUpsideOffers(coordinates, { skip: !offerId });
  const offer = offers?.find(({ offer_id }) => offer_id === offerId);
  if (offer && coordinates) {
    return (
      <ScrollLayout testID="upside-rewards-details">
        <UpsideOfferDetails offer={offer} near={coordinates} />
      </ScrollLayout>
    );
  }
  // Waits only while an answer can still come: the position is being looked for, or it is known
  // and the offers have neither arrived nor failed. With no position and no search under way, the
  // interstitial shows instead.
  const isLoading = offerId !== undefined && !offers && !isError && (isLooking || coordinates);
  if (isLoading) return <CardSectionSkeleton numberOfCells={3} testID="upside-details-skeleton" />;
  // Offers that arrived without this id mean that it is gone. A failed request, a missing position
  // or a route without an id gives the general text.
  const isOver = offers !== undefined;
  return (
    <LowContentInterstitialTemplate
      backgroundColor="backgroundPrimary"
      iconName="GenericGas"
      product="Points"
      title={templateTs1(isOver ? 'rewardsOfferGoneTitle' : 'upsideRewardsAboutTitle')}
      subtitle={templateTs1(isOver ? 'upsideRewardsGoneText' : 'upsideRewardsAboutText')}
      primaryButtonLabel={templateTs1('upsideRewardsSeeAll')}
      primaryAnalyticsKey="UpsideRewardsSeeAll"
      onContinue={() => navigation.replace('UpsideRewardsScreen')}
      testID="upside-rewards-about"
    />
  );
}

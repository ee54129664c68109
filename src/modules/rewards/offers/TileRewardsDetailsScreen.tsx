/*
 * Opens a single offer by the id in the route. It asks for the user's offers and picks the one
 * with that id from the store. When the list is there without it, a full-page notice offers the
 * way to all offers; otherwise a scrolling page hands the query and the details to LoadedContent.
 */
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LoadedContent } from '@/core/layout/LoadedContent';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectTileOfferById, useGetRewardsOffersV2Query } from '@/domain/rewards/rewardsOffersApi';
import type { RewardsScreen } from '../routes';
import '../strings';
import { TileOfferDetails } from './TileOfferDetails';

/** A link's way to an offer that takes several steps, which may be over by then. */
export function TileRewardsDetailsScreen({
  navigation,
  route,
}: RewardsScreen<'TileRewardsDetailsScreen'>) {
  const userId = useAppSelector(selectUserId);
  // A link leads here before anything has been loaded.
  const offers = useGetRewardsOffersV2Query({ userId }, { skip: !userId });
  // A link may bring no params at all, hence the optional chaining; the fallback keeps the
  // argument a string.
  const offer = useAppSelector(selectTileOfferById(route.params?.rewardOfferId ?? ''));
  // The check for data matters: before the first load ends, offer is undefined too, and the
  // customer would read that it is gone. The button replaces this screen, so going back doesn't
  // return to the notice.
  if (offers.data && !offer) {
    return (
      <LowContentInterstitialTemplate
        backgroundColor="backgroundPrimary"
        iconName="GenericRewardsBadge"
        product="Points"
        title={templateTs1('rewardsOfferGoneTitle')}
        subtitle={templateTs1('rewardsOfferGoneText')}
        primaryButtonLabel={templateTs1('rewardsOfferSeeAll')}
        primaryAnalyticsKey="TileRewardsSeeAll"
        onContinue={() => navigation.replace('RewardsOffersScreen')}
        testID="tile-offer-gone"
      />
    );
  }
  // The details are drawn by a function that checks the offer once more, since TileOfferDetails
  // can't do without one.
  return (
    <ScrollLayout withoutGutter testID="tile-rewards-details-screen">
      <LoadedContent
        query={offers}
        failedTitle={templateTs1('rewardsOffersFailedTitle')}
        outdatedText={templateTs1('rewardsOfferOutdated')}
        skeleton={<CardSectionSkeleton numberOfCells={3} testID="tile-offer-skeleton" />}
        testID="tile-offer"
      >
        {() => (offer ? <TileOfferDetails offer={offer} /> : null)}
      </LoadedContent>
    </ScrollLayout>
  );
}

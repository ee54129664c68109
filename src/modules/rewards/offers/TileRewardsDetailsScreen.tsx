import { useHeaderHeight } from '@react-navigation/elements';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectTileOfferById, useGetRewardsOffersV2Query } from '@/domain/rewards/rewardsOffersApi';
import type { RewardsScreen } from '../routes';
import { TileOfferDetails } from './TileOfferDetails';

/** A link's way to an offer that takes several steps. */
export function TileRewardsDetailsScreen({ route }: RewardsScreen<'TileRewardsDetailsScreen'>) {
  const userId = useAppSelector(selectUserId);
  // A link leads here before anything has been loaded.
  useGetRewardsOffersV2Query({ userId }, { skip: !userId });
  const offer = useAppSelector(selectTileOfferById(route.params?.rewardOfferId ?? ''));
  const headerHeight = useHeaderHeight();
  if (!offer) return null;
  return (
    <ScrollLayout headerHeight={headerHeight} testID="tile-rewards-details-screen">
      <TileOfferDetails offer={offer} />
    </ScrollLayout>
  );
}

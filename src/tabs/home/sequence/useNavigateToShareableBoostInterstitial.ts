import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useSeenMarker } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  selectUserCampaignsBalanceInterstitial,
  useUserCampaigns,
} from '@/domain/points/pointsApi';
import { isWeb } from '@/platform/os';
import { useOpenOnBalance } from './useOpenOnBalance';

/** Announces each campaign that boosts points, once. */
export function useNavigateToShareableBoostInterstitial() {
  const campaigns = useUserCampaigns();
  const campaignId = useAppSelector(selectUserCampaignsBalanceInterstitial)?.campaign_id;
  const marker = useHasSeenFirstTimeBoostIndicator(campaignId);
  const openBoost = useOpenRoute('Points', {
    screen: 'ShareableBoostInterstitial',
    params: { isModal: true },
  });
  useOpenOnBalance({
    module: 'rewards-interstitial',
    isReady: !campaigns.isLoading && !marker.isLoading,
    isDue: campaignId !== undefined && marker.isFirstTime && !isWeb(),
    open: () => {
      void marker.markAsSeen();
      openBoost();
    },
  });
}

/** Whether the campaign has been announced to the customer on this device. */
function useHasSeenFirstTimeBoostIndicator(campaignId?: string) {
  const userId = useAppSelector(selectUserId);
  return useSeenMarker(`${userId}-${campaignId}:SEEN_FIRST_TIME_BOOST_INDICATOR`);
}

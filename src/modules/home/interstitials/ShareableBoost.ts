import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useSeenMarker } from '@/core/storage/useSeenMarker';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectUserCampaignsBalanceInterstitial } from '@/modules/points/pointsApi';
import { useUserCampaigns } from '@/modules/points/useUserCampaigns';
import { isWeb } from '@/platform/os/isWeb';
import { useOpenOnBalance } from './useOpenOnBalance';

/** Announces each campaign that boosts points, once. */
export function ShareableBoost() {
  const userId = useAppSelector(selectUserId);
  const campaigns = useUserCampaigns();
  const campaignId = useAppSelector(selectUserCampaignsBalanceInterstitial)?.campaign_id;
  const marker = useSeenMarker(`${userId}-${campaignId}:SEEN_FIRST_TIME_BOOST_INDICATOR`);
  const openBoost = useOpenRoute('Points', {
    screen: 'ShareableBoostInterstitial',
    params: { isModal: true },
  });
  useOpenOnBalance({
    module: 'rewards-interstitial',
    isReady: !campaigns.isLoading && !marker.isLoading,
    isDue: campaignId !== undefined && marker.isFirstTime && !isWeb() && openBoost !== undefined,
    open: () => {
      void marker.markAsSeen();
      openBoost?.();
    },
  });
  return null;
}

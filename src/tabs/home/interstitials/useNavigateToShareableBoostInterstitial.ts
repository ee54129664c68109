/*
 * Opens the boost announcement when its module gets its turn on `Balance`, with one seen marker
 * per customer and campaign.
 */
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserCampaignsBalanceInterstitial } from '@/domain/points/pointsApi';
import { useUserCampaigns } from '@/domain/points/useUserCampaigns';
import { isWeb } from '@/platform/os/isWeb';
import { useHasSeenFirstTimeBoostIndicator } from './useHasSeenFirstTimeBoostIndicator';
import { useOpenOnBalance } from './useOpenOnBalance';

/** Announces each campaign that boosts points, once. */
export function useNavigateToShareableBoostInterstitial() {
  const campaigns = useUserCampaigns();
  const campaignId = useAppSelector(selectUserCampaignsBalanceInterstitial)?.campaign_id;
  // Hooks can't be called conditionally, so this runs without a campaign too; `isDue` then stays
  // false through its check of the id.
  const marker = useHasSeenFirstTimeBoostIndicator(campaignId);
  const openBoost = useOpenRoute('Points', {
    screen: 'ShareableBoostInterstitial',
    params: { isModal: true },
  });
  useOpenOnBalance({
    module: 'rewards-interstitial',
    isReady: !campaigns.isLoading && !marker.isLoading,
    isDue: campaignId !== undefined && marker.isFirstTime && !isWeb() && openBoost !== undefined,
    // Marked before opening, so that the same campaign isn't due again when the customer comes
    // back.
    open: () => {
      void marker.markAsSeen();
      openBoost?.();
    },
  });
}

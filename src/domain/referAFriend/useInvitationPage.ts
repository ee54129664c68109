import type { Target } from '@/core/navigation/Target';
import { useCanInviteToWallet } from '@/domain/points/referFriendBenefits';
import { useReferAFriendAvailability } from '@/domain/points/useReferAFriendAvailability';
import { useReferralCampaign } from './useReferralCampaign';

/**
 * Where the customer invites friends for the most: to a checking account while a campaign rewards that, and otherwise
 * to the wallet. Nothing where neither is rewarded, or known yet.
 */
export function useInvitationPage(): Target | undefined {
  const { isRAFEnabled } = useReferAFriendAvailability();
  const { campaign } = useReferralCampaign();
  const canInviteToWallet = useCanInviteToWallet();
  if (isRAFEnabled && campaign) {
    const params = { campaignId: campaign.campaign_id };
    return ['ReferAFriend', { screen: 'BankingReferAFriendScreen', params }];
  }
  return canInviteToWallet ? ['Profile', { screen: 'Referral' }] : undefined;
}

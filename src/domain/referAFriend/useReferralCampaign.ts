import type { Target } from '@/core/navigation/Target';
import { useAppSelector } from '@/core/store/hooks';
import type { CarouselTaskCampaign, PromoTileCampaign } from '@/domain/points/endpoints';
import { selectUserCampaignsPromoTiles, useUserCampaigns } from '@/domain/points/pointsApi';
import type { ReferralCampaignContent } from './endpoints';

/** What says which campaign is meant. Buttons know its name, and links may know no more than its id. */
export type CampaignParams = { campaignName?: string; campaignId?: string };

export type ReferralCampaign = PromoTileCampaign & { campaign_content: ReferralCampaignContent };

const hasContent = (campaign: PromoTileCampaign): campaign is ReferralCampaign =>
  campaign.campaign_content !== undefined;

/** The campaign that is meant, or the one that runs where nothing says which. */
export function findReferralCampaign(
  campaigns: PromoTileCampaign[] | undefined,
  { campaignName, campaignId }: CampaignParams,
): ReferralCampaign | undefined {
  const referrals = campaigns?.filter(hasContent) ?? [];
  if (campaignName) return referrals.find((each) => each.campaign_name === campaignName);
  if (campaignId) return referrals.find((each) => each.campaign_id === campaignId);
  return referrals[0];
}

/** What the campaign says, and by which id invitations count for it. */
export function useReferralCampaign(params: CampaignParams = {}) {
  const { isLoading, isError } = useUserCampaigns();
  const campaign = findReferralCampaign(useAppSelector(selectUserCampaignsPromoTiles), params);
  return { campaign, isLoading, hasFailed: isError && !campaign };
}

/** What a task that invites to refer friends opens: the list for its own campaign. */
export const toReferralPage = (task?: CarouselTaskCampaign) =>
  [
    // The campaign names the route, and may know more of them than this version of the app.
    task?.setting_linked_page as 'ReferAFriend',
    { screen: 'BankingReferAFriendScreen', params: { campaignName: task?.key } },
  ] satisfies Target;

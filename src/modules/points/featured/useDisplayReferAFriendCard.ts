/*
 * Offers a card that leads to the referral screen of the current campaign. It needs both the
 * availability of the feature and a campaign, which come from separate hooks, and reports loading
 * only as long as the card is absent.
 */
import { getStaticResourceUrl } from '@/core/settings/staticAssets';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type FeaturedShowcaseCard, TILE_VARIANTS } from '@/domain/discover/FeaturedShowcaseCard';
import { useReferAFriendAvailability } from '@/domain/points/useReferAFriendAvailability';
import { useReferralCampaign } from '@/domain/referAFriend/useReferralCampaign';
import './strings';

/** Invites friends, as long as a campaign rewards it. */
export function useDisplayReferAFriendCard({ skip = false }: { skip?: boolean } = {}) {
  const { isRAFEnabled, isLoading } = useReferAFriendAvailability();
  const { campaign, isLoading: isCampaignLoading } = useReferralCampaign();
  // Checked after both hooks, because they must run on each render whatever `skip` says. A skipped
  // card also never counts as loading.
  if (skip) return { isLoading: false };
  if (!isRAFEnabled || !campaign) return { isLoading: isLoading || isCampaignLoading };
  // The ID goes along as a route parameter, so the screen opens for the campaign whose header the
  // tile shows.
  const { campaign_id: campaignId, campaign_content } = campaign;
  const card: FeaturedShowcaseCard = {
    promotionId: 'refer-a-friend',
    product: 'Cash',
    header: campaign_content.header,
    subheader: templateTs1('referAFriendFeaturedSubheader'),
    imageUrl: getStaticResourceUrl('featured-refer-a-friend'),
    route: ['ReferAFriend', { screen: 'BankingReferAFriendScreen', params: { campaignId } }],
    tileVariant: TILE_VARIANTS.REFER_A_FRIEND,
    testID: 'refer-a-friend-card',
  };
  return { isLoading: false, card };
}

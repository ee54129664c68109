import { useState } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useBankingPermissions } from '@/domain/bankingUser/useBankingPermissions';
import { useGetReferAFriendBankingProductReferralInvitationsQuery } from '@/domain/referAFriend/bankingReferrerApi';
import type { ReferralInvitationsResponse } from '@/domain/referAFriend/endpoints';
import { useInvitationsSearch } from '@/domain/referAFriend/invitations';
import { useIsReferralActive } from '@/domain/referAFriend/referralProgram';
import { useReferAFriendUserReferralCode } from '@/domain/referAFriend/useReferAFriendUserReferralCode';
import {
  type CampaignParams,
  useReferralCampaign,
} from '@/domain/referAFriend/useReferralCampaign';
import {
  filterReferrerContacts,
  mapInvitedContactsToReferrerContacts,
} from '@/domain/vantuToVantu/directory/referrerList';
import { usePeopleToInvite } from './usePeopleToInvite';

const logger = baseLogger.extend('Banking Refer A Friend');

/** The campaign with the customer's code for it, which every invitation takes. */
export function useReferral(params?: CampaignParams) {
  const { campaign, ...campaigns } = useReferralCampaign(params);
  const code = useReferAFriendUserReferralCode({
    userId: useAppSelector(selectUserId),
    campaignId: campaign?.campaign_id,
    onError: (error) => logger.error('Unable to get the referral code', { error }),
  });
  return { campaign, campaigns, code };
}

/** All that the list of friends shows. */
export function useReferrerPage(params?: CampaignParams) {
  const { campaign, campaigns, code } = useReferral(params);
  const isActive = useIsReferralActive();
  const permissions = useBankingPermissions();
  const invitations = useGetReferAFriendBankingProductReferralInvitationsQuery(
    useInvitationsSearch(campaign?.campaign_id ?? ''),
    { skip: !campaign, refetchOnMountOrArgChange: true },
  );
  const people = usePeopleToInvite(invitations.data);
  const [search, setSearch] = useState('');

  const isWaiting = !permissions.isKnown && !permissions.hasFailed;
  const hasNoInvitations = invitations.isError && !invitations.data;
  return {
    isLoading: isWaiting || campaigns.isLoading || code.isLoading || invitations.isLoading,
    hasFailed:
      permissions.hasFailed ||
      campaigns.hasFailed ||
      (campaign !== undefined && (code.isUserReferralCodeError || hasNoInvitations)),
    getCode: code.retry,
    campaign: isActive ? campaign : undefined,
    referralCode: code.referralCode,
    isMaxRewardsReached:
      campaign !== undefined && sumPoints(invitations.data) >= campaign.campaign_content.max_points,
    hasContacts: people.hasContacts,
    rows: filterReferrerContacts(search, [
      ...mapInvitedContactsToReferrerContacts(invitations.data),
      ...people.rows,
    ]),
    search,
    isSearching: search.trim() !== '',
    setSearch,
  };
}

const sumPoints = (invitations?: ReferralInvitationsResponse): number =>
  (invitations?.invited ?? []).reduce(
    (sum, { points_earned = 0 }) => sum + points_earned,
    invitations?.rewards_from_app_onboarded_users ?? 0,
  );

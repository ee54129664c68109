import { createSelector } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useBankingPermissions } from '@/core/bankingUser/useBankingPermissions';
import { formatContactPhoneForApi } from '@/core/format/phone';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectProfileUserPhoneNumber } from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { EMPTY_ARRAY } from '@/core/store/selectors';
import { selectDeviceContacts } from '@/core/store/slices/appSelectors';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetReferAFriendBankingProductReferralInvitationsQuery } from '@/domain/referAFriend/bankingReferrerApi';
import type { ReferralInvitationsResponse } from '@/domain/referAFriend/endpoints';
import { useInvitationsSearch } from '@/domain/referAFriend/invitations';
import { useIsReferralActive } from '@/domain/referAFriend/referralProgram';
import { useReferAFriendUserReferralCode } from '@/domain/referAFriend/useReferAFriendUserReferralCode';
import {
  type CampaignParams,
  useReferralCampaign,
} from '@/domain/referAFriend/useReferralCampaign';
import { isPayablePhoneNumber } from '@/domain/vantuToVantu/directory/phoneNumbers';
import {
  filterContactsFromInvitedList,
  filterReferrerContacts,
  mapInvitedContactsToReferrerContacts,
  type ReferrerListItem,
} from '@/domain/vantuToVantu/directory/referrerList';
import {
  getSortedUniqueDeviceAndVantuContacts,
  sortDirectory,
} from '@/domain/vantuToVantu/directory/sortedDirectory';
import { transformDeviceContactToNonVantuContact } from '@/domain/vantuToVantu/directory/toDirectoryItems';
import { useGetVantuToVantuUserContactsQuery } from '@/domain/vantuToVantu/vantuToVantuApi';
import './strings';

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
    retry() {
      if (permissions.hasFailed) void permissions.retry();
      if (campaigns.hasFailed) void campaigns.retry();
      if (code.isUserReferralCodeError) code.retry();
      if (invitations.isError) void invitations.refetch();
    },
    campaign: isActive ? campaign : undefined,
    referralCode: code.referralCode,
    isMaxRewardsReached:
      campaign !== undefined && sumPoints(invitations.data) >= campaign.campaign_content.max_points,
    hasContacts: people.hasContacts,
    rows: filterReferrerContacts(search, [
      ...mapInvitedContactsToReferrerContacts(invitations.data),
      ...people.rows,
    ]),
    isSearching: search.trim() !== '',
    setSearch,
  };
}

const sumPoints = (invitations?: ReferralInvitationsResponse): number =>
  (invitations?.invited ?? []).reduce(
    (sum, { points_earned = 0 }) => sum + points_earned,
    invitations?.rewards_from_app_onboarded_users ?? 0,
  );

/** Whoever can get a text from the customer: only numbers of the United States count for the offer. */
const selectContactsToText = createSelector([selectDeviceContacts], ({ contacts }) =>
  sortDirectory(
    contacts
      .map(transformDeviceContactToNonVantuContact)
      .map((contact) => ({
        ...contact,
        phone_numbers: contact.phone_numbers.filter(({ number }) => isPayablePhoneNumber(number)),
      }))
      .filter(({ phone_numbers }) => phone_numbers.length > 0),
  ),
);

/** The phone's contacts, and among them those who use the app. */
function usePeopleToInvite(invitations?: ReferralInvitationsResponse) {
  const contacts = useAppSelector(selectContactsToText);
  const userId = useAppSelector(selectUserId);
  const ownNumber = useAppSelector(selectProfileUserPhoneNumber) ?? '';
  const { data: users = EMPTY_ARRAY } = useGetVantuToVantuUserContactsQuery({ userId });

  const numbers = new Set(
    contacts.flatMap(({ phone_numbers }) =>
      phone_numbers.map(({ number }) => formatContactPhoneForApi(number)),
    ),
  );
  const rows = filterContactsFromInvitedList({
    contacts: getSortedUniqueDeviceAndVantuContacts(
      users.filter(({ phone_number }) => phone_number && numbers.has(phone_number)),
      contacts,
    ),
    selfContact: formatContactPhoneForApi(ownNumber),
    invitedContacts: invitations?.invited,
  });
  return {
    hasContacts: contacts.length > 0,
    rows: rows.length ? [...getContactsHeading(), ...rows] : [],
  };
}

const getContactsHeading = (): ReferrerListItem[] => [
  { objType: 'TITLE', title: templateTs1('bankingReferAFriendContactsHeader') },
  {
    objType: 'CONTACT_DISCLOSURE',
    disclosure: templateTs1('bankingReferAFriendContactsDisclosure'),
  },
];

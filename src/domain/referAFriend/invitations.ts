import { createSelector } from '@reduxjs/toolkit';
import { useAppSelector } from '@/core/store/hooks';
import { selectDeviceContacts } from '@/core/store/slices/appSelectors';
import { selectUserId } from '@/core/store/slices/userSlice';
import { getSimplifiedContacts } from '@/domain/vantuToVantu/directory/referrerList';
import type { InvitationsSearch, ReferralInvitationsResponse } from './endpoints';

/** Whether a sent invitation needs no row of its own. A list that isn't there yet will have it. */
export const isAnyPhoneAlreadyInList = (
  phoneNumbers: string[],
  invitations?: ReferralInvitationsResponse,
): boolean =>
  !invitations?.invited ||
  invitations.invited.some(({ phone_numbers }) =>
    phone_numbers.some((number) => phoneNumbers.includes(number)),
  );

/** Made once for each reading of the address book. */
const selectContactsToSend = createSelector([selectDeviceContacts], ({ contacts }) =>
  getSimplifiedContacts(contacts),
);

/** By which the list is asked for, and found again when a friend is added to it. */
export function useInvitationsSearch(campaignId: string): InvitationsSearch {
  const user_id = useAppSelector(selectUserId);
  const contacts = useAppSelector(selectContactsToSend);
  return { user_id, contacts, current_active_campaign_id: campaignId };
}

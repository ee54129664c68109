import { createSelector } from '@reduxjs/toolkit';
import { formatContactPhoneForApi } from '@/core/format/phone';
import { selectProfileUserPhoneNumber } from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { EMPTY_ARRAY } from '@/core/store/selectors';
import { selectDeviceContacts } from '@/core/store/slices/appSelectors';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ReferralInvitationsResponse } from '@/domain/referAFriend/endpoints';
import { isPayablePhoneNumber } from '@/domain/vantuToVantu/directory/phoneNumbers';
import {
  filterContactsFromInvitedList,
  type ReferrerListItem,
} from '@/domain/vantuToVantu/directory/referrerList';
import {
  getSortedUniqueDeviceAndVantuContacts,
  sortDirectory,
} from '@/domain/vantuToVantu/directory/sortedDirectory';
import { transformDeviceContactToNonVantuContact } from '@/domain/vantuToVantu/directory/toDirectoryItems';
import { useGetVantuToVantuUserContactsQuery } from '@/domain/vantuToVantu/vantuToVantuApi';
import './strings';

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
export function usePeopleToInvite(invitations?: ReferralInvitationsResponse) {
  const contacts = useAppSelector(selectContactsToText);
  const hasContacts = useAppSelector(selectDeviceContacts).contacts.length > 0;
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
    hasContacts,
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

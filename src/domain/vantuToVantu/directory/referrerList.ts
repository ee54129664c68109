import { toSearchText } from 'vantu-ui/molecules/search/searchText';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { formatPhoneNumberForApi } from '@/core/format/phone';
import { templateTs1 } from '@/core/strings/templateTs1';
import type {
  ReferralInvitation,
  ReferralInvitationsResponse,
} from '@/domain/referAFriend/endpoints';
import type { DeviceContact } from '@/platform/contacts/DeviceContact';
import type { DirectoryItem } from '../endpoints';
import { contactMatches, searchIn } from './contactSearch';
import { getPayableNumbers } from './phoneNumbers';
import { transformDeviceContactToNonVantuContact } from './toDirectoryItems';
import './strings';

/** A row of the list from which friends are invited. */
export type ReferrerListItem =
  | (DirectoryItem & { objType: 'CONTACT' })
  | (ReferralInvitation & { objType: 'INVITE' })
  | { objType: 'TITLE'; title: string }
  | { objType: 'INVITED_DISCLOSURE' | 'CONTACT_DISCLOSURE'; disclosure: string };

type Lists = {
  contacts: DirectoryItem[];
  /** The customer's own number: "+1" and ten digits. */
  selfContact: string;
  invitedContacts?: ReferralInvitation[];
};

/** Those who can still be invited. */
export function filterContactsFromInvitedList(lists: Lists): ReferrerListItem[] {
  const { contacts, selfContact, invitedContacts = [] } = lists;
  const taken = new Set([selfContact, ...invitedContacts.flatMap((each) => each.phone_numbers)]);
  return contacts
    .filter((item) => !numbersOf(item).some((number) => taken.has(formatPhoneNumberForApi(number))))
    .map((item) => ({ ...item, objType: 'CONTACT' }));
}

const numbersOf = (item: DirectoryItem) =>
  item.is_vantu_user ? [item.phone_number ?? ''] : item.phone_numbers.map(({ number }) => number);

/** The section of those who were invited; none while there is nothing to tell. */
export function mapInvitedContactsToReferrerContacts(
  invitations?: ReferralInvitationsResponse,
  disclosureTemplate?: string,
): ReferrerListItem[] {
  const { invited = [], rewards_from_app_onboarded_users: rewards = 0 } = invitations ?? {};
  const rows = invited.map((each): ReferrerListItem => ({ ...each, objType: 'INVITE' }));
  if (rewards > 0) {
    const points = safeToCurrencyFormat({ value: rewards, includeCents: false, symbol: '' });
    const disclosure =
      disclosureTemplate?.replace(/\$\{points\}/, points) ||
      templateTs1('bankingReferAFriendExternalInviteDisclaimer', { points });
    rows.push({ objType: 'INVITED_DISCLOSURE', disclosure });
  }
  const title = templateTs1('bankingReferAFriendInvitedHeader');
  return rows.length ? [{ objType: 'TITLE', title }, ...rows] : [];
}

const invitationMatches = searchIn((invitation: ReferralInvitation) => [
  invitation.name,
  ...invitation.phone_numbers,
]);

/** A search leaves only people: no titles and no small print. */
export function filterReferrerContacts(search: string | undefined, items: ReferrerListItem[]) {
  const text = search?.trim();
  if (!text) return items;
  const query = toSearchText(text);
  return items.filter((item) => {
    if (item.objType === 'CONTACT') return contactMatches(item, query);
    return item.objType === 'INVITE' && invitationMatches(item, query);
  });
}

/** What the back end needs to tell who of the phone's contacts was invited. */
export const getSimplifiedContacts = (contacts: DeviceContact[]) =>
  contacts
    .map((contact) => ({
      name: transformDeviceContactToNonVantuContact(contact).display_name,
      phone_numbers: getPayableNumbers([contact]),
    }))
    .filter(({ phone_numbers }) => phone_numbers.length > 0);

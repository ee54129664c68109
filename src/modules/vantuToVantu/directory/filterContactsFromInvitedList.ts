/*
 * Drops the customer and everyone already invited from the contacts, and marks the rest as rows of
 * the invitation list.
 */
import { formatPhoneNumberForApi } from '@/core/format/phone';
import type { DirectoryItem } from '@/domain/vantuToVantu/DirectoryItem';
import type { ReferralInvitation, ReferrerListItem } from './ReferrerListItem';

type Lists = {
  contacts: DirectoryItem[];
  /** The customer's own number: "+1" and ten digits. */
  selfContact: string;
  invitedContacts?: ReferralInvitation[];
};

const numbersOf = (item: DirectoryItem) =>
  item.is_vantu_user ? [item.phone_number ?? ''] : item.phone_numbers.map(({ number }) => number);

/** Those who can still be invited. */
export function filterContactsFromInvitedList(lists: Lists): ReferrerListItem[] {
  const { contacts, selfContact, invitedContacts = [] } = lists;
  // One taken number is enough to drop an entry with several. Numbers are formatted before the
  // lookup because the set holds API forms. A contact without numbers stays.
  const taken = new Set([selfContact, ...invitedContacts.flatMap((each) => each.phone_numbers)]);
  return contacts
    .filter((item) => !numbersOf(item).some((number) => taken.has(formatPhoneNumberForApi(number))))
    .map((item) => ({ ...item, objType: 'CONTACT' }));
}

import { formatContactPhoneForApi } from '@/core/format/phone';
import { toSentenceCase } from '@/core/format/text';
import type { DeviceContact } from '@/platform/contacts/DeviceContact';
import type { NonVantuContact, VantuContact } from '../endpoints';

export function transformDeviceContactToNonVantuContact(contact: DeviceContact): NonVantuContact {
  return {
    record_id: contact.recordId,
    is_vantu_user: false,
    first_name: contact.givenName,
    last_name: contact.familyName,
    display_name: toSentenceCase(contact.displayName?.trim() || buildDisplayName(contact)),
    phone_numbers: withoutRepeats(contact.phoneNumbers),
  };
}

const buildDisplayName = ({ givenName, familyName, phoneNumbers }: DeviceContact) =>
  `${givenName} ${familyName}`.trim() || (phoneNumbers[0]?.number ?? '');

/** A phone holds a number once for every account that knows it, each time written its own way. */
function withoutRepeats(phoneNumbers: DeviceContact['phoneNumbers']) {
  const apiForms = phoneNumbers.map(({ number }) => formatContactPhoneForApi(number));
  return phoneNumbers.filter((_, index) => apiForms.indexOf(apiForms[index] ?? '') === index);
}

const MOST_RECENT_CONTACTS = 10;

/** Newest first; a payment that has no time yet is happening now. */
export function mapRecentContactsToVantuContacts(
  contacts: Omit<VantuContact, 'is_vantu_user'>[],
): VantuContact[] {
  const now = Date.now();
  const timeOf = (time?: string | null) => (time ? Date.parse(time) : now);
  return contacts
    .filter((contact) => contact.last_transacted_datetime !== undefined)
    .sort(
      (one, other) => timeOf(other.last_transacted_datetime) - timeOf(one.last_transacted_datetime),
    )
    .slice(0, MOST_RECENT_CONTACTS)
    .map((contact) => ({ ...contact, is_vantu_user: true }));
}

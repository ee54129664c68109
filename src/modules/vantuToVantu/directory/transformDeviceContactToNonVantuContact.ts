/*
 * Reshapes a contact of the phone into a directory entry, filling in a missing name and dropping
 * repeated numbers.
 */
import { formatContactPhoneForApi } from '@/core/format/phone';
import { toSentenceCase } from '@/core/format/text';
import type { NonVantuContact } from '@/domain/vantuToVantu/DirectoryItem';
import type { DeviceContact } from '@/platform/contacts/DeviceContact';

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

/**
 * Falls back from the two names to the first number, and to an empty text when there is none.
 */
const buildDisplayName = ({ givenName, familyName, phoneNumbers }: DeviceContact) =>
  `${givenName} ${familyName}`.trim() || (phoneNumbers[0]?.number ?? '');

/** A phone holds a number once for every account that knows it, each time written its own way. */
function withoutRepeats(phoneNumbers: DeviceContact['phoneNumbers']) {
  // Compares API forms but keeps each number as it was written: forms a, b, a keep the first two
  // entries.
  const apiForms = phoneNumbers.map(({ number }) => formatContactPhoneForApi(number));
  return phoneNumbers.filter((_, index) => apiForms.indexOf(apiForms[index] ?? '') === index);
}

/*
 * Picks the ten app users paid or paying most recently.
 */
import type { VantuContact } from '@/domain/vantuToVantu/DirectoryItem';

const MOST_RECENT_CONTACTS = 10;

/** Newest first; a payment that has no time yet is happening now. */
export function mapRecentContactsToVantuContacts(
  contacts: Omit<VantuContact, 'is_vantu_user'>[],
): VantuContact[] {
  // Read once, so that two entries without a time compare as equal. Null counts as now, while
  // undefined means no payment and is filtered out.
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

import type { VantuContact } from './DirectoryItem';

/** The people whom a customer can pay, below `BANKING_BASE_URL`. */
export const CONTACT_PATHS = {
  /** App users in the customer's synced contacts, and those with whom money was exchanged. */
  USER_CONTACTS: '/vantu-to-vantu/contacts',
  RECENT_CONTACTS: '/vantu-to-vantu/recent-contacts',
  /** Takes `search`: a whole user name, or "+1" and ten digits. */
  FIND_USER: '/vantu-to-vantu/user-search',
} as const;

export type ContactsReply = { contacts: VantuContact[] };
export type FindUserReply = { user: VantuContact | null };

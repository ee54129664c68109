/*
 * Builds the shown name from an app user or a phone contact, leaving no stray blank when a part is
 * missing.
 */
import type { VantuContact } from '@/domain/vantuToVantu/DirectoryItem';

type Recipient = {
  vantuUser?: Pick<VantuContact, 'preferred_name' | 'last_name'>;
  nonVantuContact?: { firstName: string; lastName?: string };
};

/** An app user goes by their preferred name. */
export function getRecipientName({ vantuUser, nonVantuContact }: Recipient) {
  const firstName = vantuUser?.preferred_name ?? nonVantuContact?.firstName ?? '';
  // An app user without a last name doesn't borrow the contact's.
  const lastName = (vantuUser ? vantuUser.last_name : nonVantuContact?.lastName) ?? '';
  return { firstName, lastName, fullName: `${firstName} ${lastName}`.trim() };
}

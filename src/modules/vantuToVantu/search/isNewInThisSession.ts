import { hashSHA256HexEncodingSynchronous } from '@/core/encryption/hashSHA256';
import type { VantuContact } from '@/domain/vantuToVantu/DirectoryItem';
import type { useSeenNewInternalContacts } from './useSeenNewInternalContacts';

/** Someone who has just joined is pointed out for the one session in which they are first seen. */
export function isNewInThisSession(
  user: VantuContact,
  { seenNewInternalContacts, sessionCount }: ReturnType<typeof useSeenNewInternalContacts>,
): boolean {
  if (!user.has_recently_registered || !sessionCount) return false;
  const digest = hashSHA256HexEncodingSynchronous(user.username) ?? '';
  const firstSight = new Map(seenNewInternalContacts).get(digest);
  return !firstSight || firstSight.session === sessionCount;
}

import { useEffect, useRef } from 'react';
import { hashSHA256HexEncodingSynchronous } from '@/core/encryption/hashSHA256';
import { sessionCountKey } from '@/core/session/sessionCount';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { WEEK_IN_MS } from '@/core/time/timeConstants';
import type { TitledDirectory } from '@/domain/vantuToVantu/directory/sortedDirectory';
import type { VantuContact } from '@/domain/vantuToVantu/endpoints';
import { isWeb } from '@/platform/os';
import '@/domain/vantuToVantu/directory/strings';

/** When a new app user was first in the directory. */
type FirstSight = { expiration?: number; session: number };

/** Remembers on this device in which session the customer first saw each new app user. */
export function useSeenNewInternalContacts(directoryItems: TitledDirectory) {
  const userId = useAppSelector(selectUserId);
  const key = `${userId}:SEEN_NEW_INTERNAL_CONTACTS`;
  const { data: stored, isLoading } = useGetAndParseFromAsyncStorage<[string, FirstSight][]>(key);
  const { data: sessionCount } = useGetAndParseFromAsyncStorage<number>(sessionCountKey(userId));
  const hasWritten = useRef(false);

  useEffect(() => {
    // Written before it is read, the record would lose what it holds.
    if (hasWritten.current || isLoading || !sessionCount || isWeb()) return;
    if (directoryItems[0] !== templateTs1('userContactsAtVantuSectionTitle')) return;
    const updated = getUpdatedSeenNewInternalContacts({
      seenNewInternalContacts: new Map(stored),
      directoryItems,
      sessionCount,
    });
    if (!updated) return;
    hasWritten.current = true;
    void setItemInAsyncStorage(key, JSON.stringify([...updated]));
  }, [directoryItems, stored, isLoading, sessionCount, key]);

  return { seenNewInternalContacts: stored, sessionCount };
}

type Sights = {
  /** By the digest of the user name. Changed in place. */
  seenNewInternalContacts: Map<string, FirstSight>;
  directoryItems: TitledDirectory;
  sessionCount: number;
};

/** Notes those who are new and forgets after a week; gives nothing when nothing changed. */
export function getUpdatedSeenNewInternalContacts(sights: Sights) {
  const { seenNewInternalContacts: seen, directoryItems, sessionCount } = sights;
  const now = Date.now();
  let hasChanged = false;
  for (const item of directoryItems) {
    if (typeof item === 'string' || !item.is_vantu_user || !item.has_recently_registered) continue;
    const digest = hashSHA256HexEncodingSynchronous(item.username);
    if (!digest || seen.has(digest)) continue;
    seen.set(digest, { expiration: now + WEEK_IN_MS, session: sessionCount });
    hasChanged = true;
  }
  for (const [digest, { expiration }] of seen) {
    if (expiration && now > expiration) hasChanged = seen.delete(digest);
  }
  return hasChanged ? seen : undefined;
}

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

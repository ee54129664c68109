import { hashSHA256HexEncodingSynchronous } from '@/core/encryption/hashSHA256';
import { WEEK_IN_MS } from '@/core/time/timeConstants';
import type { TitledDirectory } from '../directory/addSectionTitlesToDirectory';

/** When a new app user was first in the directory. */
export type FirstSight = { expiration?: number; session: number };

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

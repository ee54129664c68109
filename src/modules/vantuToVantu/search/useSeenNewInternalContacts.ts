import { useEffect, useRef } from 'react';
import { sessionCountKey } from '@/core/session/useCountSessions';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetAndParseFromAsyncStorage';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isWeb } from '@/platform/os/isWeb';
import type { TitledDirectory } from '../directory/addSectionTitlesToDirectory';
import {
  type FirstSight,
  getUpdatedSeenNewInternalContacts,
} from './getUpdatedSeenNewInternalContacts';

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

/*
 * Reads the date stored for a customer and an item, or stores the present one if there is none, so
 * that later visits count from the same start.
 */
import { useEffect, useState } from 'react';
import { currentDate } from '@/core/dates/dateArithmetic';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';

/** When the customer first met a campaign's task on this device; today, if they haven't yet. */
export function useTaskFirstSeen(itemId?: string) {
  const userId = useAppSelector(selectUserId);
  const key = `${userId}:TASK_FIRST_SEEN:${itemId}`;
  const { data: stored, isLoading } = useGetFromAsyncStorageQuery(key, { skip: !itemId });
  const [today] = useState(() => currentDate().toISOString());
  // True only after the read has ended without a date; a date already there is left alone.
  const isNew = itemId !== undefined && !isLoading && !stored;
  // The write isn't awaited: `today` serves as the date meanwhile.
  useEffect(() => {
    if (isNew) void setItemInAsyncStorage(key, currentDate().toISOString());
  }, [isNew, key]);
  return { firstSeenIsoString: isNew ? today : stored, isLoading };
}

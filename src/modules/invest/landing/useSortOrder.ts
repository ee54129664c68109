import { useState } from 'react';
import { useSetInAsyncStorageMutation } from '@/core/storage/asyncStorageApi';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';

/** How a list is sorted, which the device remembers for each of its customers. */
export function useSortOrder(name: string, initial: string) {
  const key = `${useAppSelector(selectUserId)}:${name}`;
  const { data: stored } = useGetAndParseFromAsyncStorage<string>(key);
  // Holds where the device can't write it down.
  const [chosen, setChosen] = useState<string>();
  const [store] = useSetInAsyncStorageMutation();
  return {
    sortOrder: chosen ?? (stored || initial),
    updateSortOrder(order: string) {
      setChosen(order);
      void store({ key, val: JSON.stringify(order) });
    },
  };
}

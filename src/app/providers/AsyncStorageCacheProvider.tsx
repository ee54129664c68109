import { type PropsWithChildren, useEffect } from 'react';
import { getAllKeysFromAsyncStorageAndCache } from '@/core/storage/asyncStorageApi';

/** Has what the device's storage holds at hand before screens ask for it. */
export function AsyncStorageCacheProvider({ children }: PropsWithChildren) {
  useEffect(() => {
    void getAllKeysFromAsyncStorageAndCache();
  }, []);
  return children;
}

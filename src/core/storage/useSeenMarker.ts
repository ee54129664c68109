import { BOOLEAN_ASYNC_STORAGE_TRUE, setItemInAsyncStorage } from './asyncStorage';
import { useGetFromAsyncStorageQuery } from './useGetFromAsyncStorageQuery';

/** Whether something that is shown once on a device has been, by the key that remembers it. */
export function useSeenMarker(key: string) {
  const { data, isLoading } = useGetFromAsyncStorageQuery(key);
  return {
    isFirstTime: data !== BOOLEAN_ASYNC_STORAGE_TRUE,
    isLoading,
    storedValue: data,
    markAsSeen: () => setItemInAsyncStorage(key, BOOLEAN_ASYNC_STORAGE_TRUE),
  };
}

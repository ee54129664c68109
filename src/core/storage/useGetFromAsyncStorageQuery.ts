import { useMemo } from 'react';
import { BOOLEAN_ASYNC_STORAGE_TRUE, setItemInAsyncStorage } from './asyncStorage';
import { asyncStorageApi } from './asyncStorageApi';

type StoredText = { data: string | undefined; isLoading: boolean; isUninitialized: boolean };

/** The text stored under a key, as it stands at any time. */
export function useGetFromAsyncStorageQuery(key: string, options?: { skip?: boolean }): StoredText {
  const stored = asyncStorageApi.useGetFromAsyncStorageQuery(key, {
    ...options,
    selectFromResult: toStoredText,
  });
  // The first render comes before the read has begun.
  const isAboutToLoad = stored.isUninitialized && !options?.skip;
  return { ...stored, isLoading: stored.isLoading || isAboutToLoad };
}

/** Keys carry the customer's id, so the text of the key before must not stand in for the next one's. */
const toStoredText = ({
  currentData,
  isFetching,
  isUninitialized,
}: {
  currentData?: string | null;
  isFetching: boolean;
  isUninitialized: boolean;
}): StoredText => ({
  data: currentData ?? undefined,
  isLoading: isFetching && currentData === undefined,
  isUninitialized,
});

/** The value stored as JSON under a key; a text that isn't JSON counts as nothing stored. */
export function useGetAndParseFromAsyncStorage<T>(key: string, options?: { skip?: boolean }) {
  const query = useGetFromAsyncStorageQuery(key, options);
  // Callers' effects depend on the value, so it must stay the same as long as the text does.
  const data = useMemo(() => parse<T>(query.data), [query.data]);
  return { ...query, data };
}

function parse<T>(text: string | undefined): T | undefined {
  if (text === undefined) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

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

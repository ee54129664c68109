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

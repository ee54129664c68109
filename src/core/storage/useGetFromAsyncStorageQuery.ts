import { asyncStorageApi } from './asyncStorageApi';

type StoredText = { data: string | undefined; isLoading: boolean; isUninitialized: boolean };

/** The text stored under a key, as it stands at any time. */
export const useGetFromAsyncStorageQuery = (
  key: string,
  options?: { skip?: boolean },
): StoredText =>
  asyncStorageApi.useGetFromAsyncStorageQuery(key, { ...options, selectFromResult: toStoredText });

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

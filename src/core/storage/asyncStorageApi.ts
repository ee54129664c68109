import type { Dispatch, WithSlice } from '@reduxjs/toolkit';
import { createApi, fakeBaseQuery } from '@reduxjs/toolkit/query/react';
import { joinApiFamily } from '@/core/store/joinStore';
import {
  deleteItemFromAsyncStorage,
  getItemFromAsyncStorage,
  onAsyncStorageChange,
  type StoredItems,
  setItemInAsyncStorage,
} from './asyncStorage';

type StorageError = { message: string };

/** Stored texts as held queries: every reader of a key on screen sees what is written under it. */
export const asyncStorageApi = createApi({
  reducerPath: 'asyncStorageApi',
  baseQuery: fakeBaseQuery<StorageError>(),
  keepUnusedDataFor: Number.POSITIVE_INFINITY,
  endpoints: (build) => ({
    getFromAsyncStorage: build.query<string | null, string>({
      queryFn: (key) => settled(getItemFromAsyncStorage(key)),
      async onCacheEntryAdded(key, { dispatch, cacheEntryRemoved }) {
        const stopFollowing = onAsyncStorageChange((changed) => {
          const value = changed[key];
          if (value !== undefined) cacheStoredItems(dispatch, { [key]: value });
        });
        await cacheEntryRemoved;
        stopFollowing();
      },
    }),
    setInAsyncStorage: build.mutation<null, { key: string; val: string }>({
      queryFn: ({ key, val }) =>
        settled<null>(setItemInAsyncStorage(key, val, { throwError: true }).then(() => null)),
    }),
    deleteFromAsyncStorage: build.mutation<null, string>({
      queryFn: (key) => settled<null>(deleteItemFromAsyncStorage(key).then(() => null)),
    }),
  }),
});

export function cacheStoredItems(dispatch: Dispatch, items: StoredItems): void {
  const entries = Object.entries(items).map(([key, value]) => ({
    endpointName: 'getFromAsyncStorage' as const,
    arg: key,
    value,
  }));
  // A read that began before the write would bring the old text back.
  dispatch(asyncStorageApi.util.upsertQueryEntries(entries, { ignoreEarlierFetches: true }));
}

const settled = <T>(operation: Promise<T>) =>
  operation.then(
    (data) => ({ data }),
    (error) => ({ error: { message: String(error) } }),
  );

joinApiFamily(asyncStorageApi);

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof asyncStorageApi> {}
}

export const { useSetInAsyncStorageMutation, useDeleteFromAsyncStorageMutation } = asyncStorageApi;

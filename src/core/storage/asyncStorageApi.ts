/*
 * Puts the stored texts into the Redux store twice: as query entries, one for each key, and as a
 * plain record in the localStorage slice. The start-up read fills both. Afterwards every
 * successful write or delete is announced by the storage module, whose listeners here update the
 * entry of that key and the slice, so a mutation needs no invalidation of its own.
 */
import type { Dispatch, WithSlice } from '@reduxjs/toolkit';
import { createApi, fakeBaseQuery } from '@reduxjs/toolkit/query/react';
import { baseLogger } from '@/core/logger/baseLogger';
import { joinApiFamily } from '@/core/store/createStore';
import { localStorageLoaded } from '@/core/store/slices/localStorageSlice';
import { vantuStore } from '@/core/store/vantuStore';
import {
  deleteItemFromAsyncStorage,
  getItemFromAsyncStorage,
  isSecret,
  keyValueStore,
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
        // Follows the key for as long as its entry is cached; the listener goes only once the
        // entry is removed.
        const stopFollowing = onAsyncStorageChange((changed) => {
          const value = changed[key];
          // Undefined means that the change concerns other keys, while null is a deletion and has
          // to reach the readers.
          if (value !== undefined) cacheStoredItems(dispatch, { [key]: value });
        });
        await cacheEntryRemoved;
        stopFollowing();
      },
    }),
    setInAsyncStorage: build.mutation<null, { key: string; val: string }>({
      // Without throwError a failed write would only be logged, and the mutation would report
      // success.
      queryFn: ({ key, val }) =>
        settled<null>(setItemInAsyncStorage(key, val, { throwError: true }).then(() => null)),
    }),
    deleteFromAsyncStorage: build.mutation<null, string>({
      queryFn: (key) => settled<null>(deleteItemFromAsyncStorage(key).then(() => null)),
    }),
  }),
});

joinApiFamily(asyncStorageApi);

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof asyncStorageApi> {}
}

export const { useSetInAsyncStorageMutation, useDeleteFromAsyncStorageMutation } = asyncStorageApi;

const logger = baseLogger.extend('Async Storage');

/**
 * Reads the whole storage once, so that screens have its texts at hand from their first render. Browsers may deny it to an
 * app that another site shows, which then goes without.
 */
export async function getAllKeysFromAsyncStorageAndCache(): Promise<void> {
  const items = await keyValueStore.getPlainItems().catch((error): StoredItems => {
    logger.warn('Unable to read the storage', { error });
    return {};
  });
  cacheStoredItems(vantuStore.store.dispatch, items);
  mirrorItems(items);
  // Added even after a failed read, so that later writes still reach the slice.
  onAsyncStorageChange(mirrorItems);
}

function mirrorItems(items: StoredItems) {
  // Secret texts stay out of the slice; a single secret key drops the whole batch.
  if (Object.keys(items).some(isSecret)) return;
  const { values } = vantuStore.store.getState().localStorage;
  // New items win over old ones, and nulls are then dropped: { a: '1', b: '2' } changed by { a:
  // null } leaves { b: '2' }.
  const present = Object.entries({ ...values, ...items }).filter(
    (item): item is [string, string] => item[1] !== null,
  );
  vantuStore.store.dispatch(localStorageLoaded(Object.fromEntries(present)));
}

export function cacheStoredItems(dispatch: Dispatch, items: StoredItems): void {
  const entries = Object.entries(items).map(([key, value]) => ({
    endpointName: 'getFromAsyncStorage' as const,
    arg: key,
    value,
  }));
  // A read that began before the write would bring the old text back.
  dispatch(asyncStorageApi.util.upsertQueryEntries(entries, { ignoreEarlierFetches: true }));
}

/**
 * Turns a rejection into an error result, since a queryFn answers with either data or error.
 */
const settled = <T>(operation: Promise<T>) =>
  operation.then(
    (data) => ({ data }),
    (error) => ({ error: { message: String(error) } }),
  );

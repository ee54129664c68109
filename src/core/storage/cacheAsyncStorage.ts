/*
 * Fills the query cache and the localStorage slice from one read, then keeps the slice in step
 * with later changes. If the read fails, the caller gets the rejection and no listener is added.
 */
import { localStorageLoaded } from '@/core/store/slices/localStorageSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { onAsyncStorageChange, type StoredItems } from './asyncStorage';
import { cacheStoredItems } from './asyncStorageApi';
import { keyValueStore } from './keyValueStore';

/** Reads the whole storage once, so that screens have its texts at hand from their first render. */
export async function getAllKeysFromAsyncStorageAndCache(): Promise<void> {
  const items = await keyValueStore.getPlainItems();
  cacheStoredItems(vantuStore.store.dispatch, items);
  mirrorItems(items);
  onAsyncStorageChange(mirrorItems);
}

function mirrorItems(items: StoredItems) {
  const { values } = vantuStore.store.getState().localStorage;
  // A deleted key arrives as null, overrides its old text and is filtered out.
  const present = Object.entries({ ...values, ...items }).filter(
    (item): item is [string, string] => item[1] !== null,
  );
  vantuStore.store.dispatch(localStorageLoaded(Object.fromEntries(present)));
}

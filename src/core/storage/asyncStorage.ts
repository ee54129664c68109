import AsyncStorage from '@react-native-async-storage/async-storage';
import { baseLogger } from '@/core/logger/baseLogger';
import {
  deleteSecureItem,
  getSecureItem,
  setSecureItem,
} from '@/platform/secureStorage/secureStorage';

export const BOOLEAN_ASYNC_STORAGE_TRUE = 'true';
export const BOOLEAN_ASYNC_STORAGE_FALSE = 'false';

export type StoredItems = Record<string, string | null>;
type Listener = (changed: StoredItems) => void;

const logger = baseLogger.extend('Async Storage');
const listeners = new Set<Listener>();

export const getItemFromAsyncStorage = (key: string): Promise<string | null> =>
  keyValueStore.getItem(key);

export async function setItemInAsyncStorage(
  key: string,
  value: string,
  { throwError = false }: { throwError?: boolean } = {},
): Promise<void> {
  try {
    await keyValueStore.setItem(key, value);
  } catch (error) {
    if (throwError) throw error;
    logger.warn('Unable to store an item', { key, error });
    return;
  }
  tellListeners({ [key]: value });
}

export async function deleteItemFromAsyncStorage(key: string): Promise<void> {
  await keyValueStore.removeItem(key);
  tellListeners({ [key]: null });
}

export async function deleteAllFromAsyncStorage(): Promise<void> {
  const items = await keyValueStore.getPlainItems();
  await keyValueStore.removeAll();
  tellListeners(Object.fromEntries(Object.keys(items).map((key) => [key, null])));
}

/** Hears of every write and delete that succeeded; a deleted item comes as null. */
export function onAsyncStorageChange(listener: Listener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function tellListeners(changed: StoredItems) {
  for (const listener of listeners) listener(changed);
}

/** The device's storage for texts, encrypted for the few keys that need it. */
export const keyValueStore = {
  getItem: (key: string): Promise<string | null> =>
    isSecret(key) ? getSecureItem(secretName(key)) : AsyncStorage.getItem(key),
  setItem: (key: string, value: string): Promise<void> =>
    isSecret(key) ? setSecureItem(secretName(key), value) : AsyncStorage.setItem(key, value),
  removeItem: (key: string): Promise<void> =>
    isSecret(key) ? deleteSecureItem(secretName(key)) : AsyncStorage.removeItem(key),

  async getPlainItems(): Promise<StoredItems> {
    const items = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
    await Promise.allSettled(items.filter(([key]) => isSecret(key)).map(hide));
    return Object.fromEntries(items.filter(([key]) => !isSecret(key)));
  },
  async removeAll(): Promise<void> {
    await AsyncStorage.multiRemove(await AsyncStorage.getAllKeys());
    await deleteSecureItem(MAGIC_LINK_TOKEN);
  },
};

/** Earlier versions kept in the clear what is encrypted now. */
async function hide([key, value]: readonly [string, string | null]) {
  await setItemInAsyncStorage(key, value ?? '', { throwError: true });
  await AsyncStorage.removeItem(key);
}

/** Whoever holds this token is signed in as the customer. */
const MAGIC_LINK_TOKEN = 'MAGIC_LINK_TOKEN';

/**
 * What customers find again when they come back, and whoever has the device meanwhile mustn't read: whom
 * they pay, their checks, the bank they're linking, their face. Such a key begins with the customer's id.
 */
const PRIVATE = /:(?:PAYMENTS_IN_DOUBT|CHECK_IN_DOUBT|BANK_TRIP|PROFILE_PHOTO)$/;

export const isSecret = (key: string) => key === MAGIC_LINK_TOKEN || PRIVATE.test(key);

/** A phone's encrypted storage takes few signs in its names. */
const secretName = (key: string) => key.replace(/[^\w.-]/g, '_');

import AsyncStorage from '@react-native-async-storage/async-storage';
import { baseLogger } from '@/core/logger/baseLogger';

export const BOOLEAN_ASYNC_STORAGE_TRUE = 'true';
export const BOOLEAN_ASYNC_STORAGE_FALSE = 'false';

export type StoredItems = Record<string, string | null>;
type Listener = (changed: StoredItems) => void;

const logger = baseLogger.extend('Async Storage');
const listeners = new Set<Listener>();

/** Texts that outlive the run and aren't secret; secrets belong in the encrypted store. */
export const getItemFromAsyncStorage = (key: string): Promise<string | null> =>
  AsyncStorage.getItem(key);

export async function setItemInAsyncStorage(
  key: string,
  value: string,
  { throwError = false }: { throwError?: boolean } = {},
): Promise<void> {
  try {
    await AsyncStorage.setItem(key, value);
  } catch (error) {
    if (throwError) throw error;
    logger.warn('Unable to store an item', { key, error });
    return;
  }
  tellListeners({ [key]: value });
}

export async function deleteItemFromAsyncStorage(key: string): Promise<void> {
  await AsyncStorage.removeItem(key);
  tellListeners({ [key]: null });
}

export async function deleteAllFromAsyncStorage(): Promise<void> {
  const keys = await AsyncStorage.getAllKeys();
  await AsyncStorage.multiRemove(keys);
  tellListeners(Object.fromEntries(keys.map((key) => [key, null])));
}

export async function getAllFromAsyncStorage(): Promise<StoredItems> {
  return Object.fromEntries(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));
}

/** Hears of every write and delete after it succeeded; a deleted item comes as null. */
export function onAsyncStorageChange(listener: Listener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function tellListeners(changed: StoredItems) {
  for (const listener of listeners) listener(changed);
}

import {
  BOOLEAN_ASYNC_STORAGE_TRUE,
  deleteAllFromAsyncStorage,
  deleteItemFromAsyncStorage,
  getItemFromAsyncStorage,
  setItemInAsyncStorage,
} from './asyncStorage';

/** What a customer chose on this device. Failures say which preference, not what the storage said. */
export const setUserPreference = (key: string, value: string) =>
  orFailWith(
    `Unable to set user preference with key: ${key}`,
    setItemInAsyncStorage(key, value, { throwError: true }),
  );

export const getUserPreference = (key: string) =>
  orFailWith(`Unable to get user preference with key: ${key}`, getItemFromAsyncStorage(key));

export const removeUserPreference = (key: string) =>
  orFailWith(`Unable to remove user preference with key: ${key}`, deleteItemFromAsyncStorage(key));

export async function getBooleanUserPreference(key: string): Promise<boolean> {
  const text = await orFailWith(
    `Unable to get boolean user preference with key: ${key}`,
    getItemFromAsyncStorage(key),
  );
  return text?.toLowerCase() === BOOLEAN_ASYNC_STORAGE_TRUE;
}

export const clearUserPreferences = () =>
  orFailWith('Unable to clear user preferences', deleteAllFromAsyncStorage());

const orFailWith = <T>(message: string, storage: Promise<T>): Promise<T> =>
  storage.catch(() => {
    throw new Error(message);
  });

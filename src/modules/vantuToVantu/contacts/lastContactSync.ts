import { getItemFromAsyncStorage, setItemInAsyncStorage } from '@/core/storage/asyncStorage';

/** When the back end last got the numbers, and a digest that tells whether they changed since. */
type LastContactSync = { date: string; digest?: string };

const keyOf = (userId: string) => `${userId}:LAST_CONTACT_SYNC`;

export const readLastContactSync = (userId: string): Promise<LastContactSync | undefined> =>
  getItemFromAsyncStorage(keyOf(userId))
    .then((text) => (text ? JSON.parse(text) : undefined))
    .catch(() => undefined);

export const storeLastContactSync = (userId: string, sync: LastContactSync) =>
  setItemInAsyncStorage(keyOf(userId), JSON.stringify(sync));

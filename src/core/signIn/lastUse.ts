import {
  deleteItemFromAsyncStorage,
  getItemFromAsyncStorage,
  setItemInAsyncStorage,
} from '@/core/storage/asyncStorage';
import { FIFTEEN_MIN_IN_MS } from '@/core/time/timeConstants';
import { isIframe } from '@/platform/os';
import { areSecureItemsInMemory, noteBrowserUse } from '@/platform/secureStorage/secureStorage';

/** When a signed-in customer last had the app open. Signing out takes it away. */
const LAST_USE_KEY = 'SIGNED_IN_LAST_USE';

/**
 * The same for this run, where the device keeps nothing or has lost the record. A partner's page, whose session goes
 * with it, has no other: the device's is that of whoever is signed in at home.
 */
let lastUseHere: number | undefined;

/** A partner's frame keeps nobody signed in. */
export const rememberUse = async () => {
  if (isIframe()) return;
  lastUseHere = Date.now();
  noteBrowserUse();
  if (!areSecureItemsInMemory()) await setItemInAsyncStorage(LAST_USE_KEY, `${lastUseHere}`);
};

export const forgetUse = async () => {
  lastUseHere = undefined;
  if (!areSecureItemsInMemory()) await deleteItemFromAsyncStorage(LAST_USE_KEY).catch(() => {});
};

export async function readLastUse(): Promise<number | undefined> {
  if (areSecureItemsInMemory()) return lastUseHere;
  const text = await getItemFromAsyncStorage(LAST_USE_KEY).catch(() => null);
  return Number(text) || lastUseHere;
}

/** Whether the customer must show anew who they are, also where nobody can tell because the clock was set back. */
export const isAwayTooLong = (lastUse: number) =>
  Math.abs(Date.now() - lastUse) > FIFTEEN_MIN_IN_MS;

import {
  deleteItemFromAsyncStorage,
  getItemFromAsyncStorage,
  setItemInAsyncStorage,
} from '@/core/storage/asyncStorage';
import { isIframe } from '@/platform/os';

/** When a signed-in customer last had the app open. Signing out takes it away. */
const LAST_USE_KEY = 'SIGNED_IN_LAST_USE';

/** A partner's page keeps nobody signed in. */
export const rememberUse = async () => {
  if (!isIframe()) await setItemInAsyncStorage(LAST_USE_KEY, `${Date.now()}`);
};

export const forgetUse = () => deleteItemFromAsyncStorage(LAST_USE_KEY).catch(() => {});

export async function readLastUse(): Promise<number | undefined> {
  const text = await getItemFromAsyncStorage(LAST_USE_KEY).catch(() => null);
  return Number(text) || undefined;
}

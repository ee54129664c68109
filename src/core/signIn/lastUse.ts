import {
  deleteItemFromAsyncStorage,
  getItemFromAsyncStorage,
  setItemInAsyncStorage,
} from '@/core/storage/asyncStorage';
import { FIFTEEN_MIN_IN_MS } from '@/core/time/timeConstants';
import { isIframe } from '@/platform/os';

/** When a signed-in customer last had the app open. Signing out takes it away. */
const LAST_USE_KEY = 'SIGNED_IN_LAST_USE';

/** The same for this run, where the device keeps nothing or has lost the record. */
let lastUseHere: number | undefined;

/** A partner's page keeps nobody signed in. */
export const rememberUse = async () => {
  if (isIframe()) return;
  lastUseHere = Date.now();
  await setItemInAsyncStorage(LAST_USE_KEY, `${lastUseHere}`);
};

export const forgetUse = () => {
  lastUseHere = undefined;
  return deleteItemFromAsyncStorage(LAST_USE_KEY).catch(() => {});
};

/** There is none in a partner's page, though the browser may have one of the customer's own page. */
export async function readLastUse(): Promise<number | undefined> {
  if (isIframe()) return undefined;
  const text = await getItemFromAsyncStorage(LAST_USE_KEY).catch(() => null);
  return Number(text) || lastUseHere;
}

/** Whether the customer must show anew who they are, also where nobody can tell because the clock was set back. */
export const isAwayTooLong = (lastUse: number) =>
  Math.abs(Date.now() - lastUse) > FIFTEEN_MIN_IN_MS;

import { BANKING_USER_CONTACTS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { invalidateTags } from '@/core/api/invalidateTags';
import { hashSHA256HexEncodingSynchronous } from '@/core/encryption/hashSHA256';
import { getItemFromAsyncStorage, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import type { AppStore } from '@/core/store/createStore';
import { setDeviceContacts } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { delay } from '@/core/time/delay';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import { readDeviceContacts } from '@/platform/contacts/readDeviceContacts';
import { getPayableNumbers } from '../directory/phoneNumbers';
import { onboardingCommands, REFETCH_USER_CONTACTS_DELAY_IN_MS } from '../onboardingCommands';
import { contactsSyncLogger as log } from './contactsSyncLogger';

/** When the back end last got the numbers, and a digest that tells whether they changed since. */
type LastContactSync = { date: string; digest?: string };

type Options = {
  /** Spares the back end numbers that it got within a day. */
  isAutomatic?: boolean;
  onPriorToSync?: () => void;
};

/** Reads the address book, keeps it, and tells the back end its numbers. False when that failed. */
export async function syncDeviceContacts(
  { dispatch, getState }: AppStore,
  { isAutomatic, onPriorToSync }: Options = {},
): Promise<boolean> {
  const userId = selectUserId(getState());
  const last = await readLastContactSync(userId);
  const contacts = await readDeviceContacts().catch((error) => void log.onReadContactsError(error));
  // Reading takes a while, in which the customer may have signed out.
  if (!contacts || selectUserId(getState()) !== userId) return false;

  dispatch(setDeviceContacts(contacts));
  const numbers = getPayableNumbers(contacts).sort();
  log.onReadContactsSuccess(numbers.length, last?.date);
  const digest = hashSHA256HexEncodingSynchronous(numbers.join());
  const isKnown = last && last.digest === digest && Date.now() - Date.parse(last.date) < DAY_IN_MS;
  if (isAutomatic && isKnown) return true;

  onPriorToSync?.();
  const { error } = await dispatch(
    onboardingCommands.endpoints.bankingCommandSyncContacts.initiate(
      { user_id: userId, phone_numbers: numbers },
      { track: false },
    ),
  );
  if (error) {
    log.onSyncContactsError(error);
    return false;
  }
  const date = new Date().toISOString();
  await storeLastContactSync(userId, { date, digest });
  log.onSyncContactsSuccess(numbers.length, date);
  void delay(REFETCH_USER_CONTACTS_DELAY_IN_MS).then(() =>
    invalidateTags(dispatch, [BANKING_USER_CONTACTS_CACHE_TAG]),
  );
  return true;
}

const keyOf = (userId: string) => `${userId}:LAST_CONTACT_SYNC`;

const readLastContactSync = (userId: string): Promise<LastContactSync | undefined> =>
  getItemFromAsyncStorage(keyOf(userId))
    .then((text) => (text ? JSON.parse(text) : undefined))
    .catch(() => undefined);

const storeLastContactSync = (userId: string, sync: LastContactSync) =>
  setItemInAsyncStorage(keyOf(userId), JSON.stringify(sync));

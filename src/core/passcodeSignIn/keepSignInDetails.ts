import { baseLogger } from '@/core/logger/baseLogger';
import {
  deleteItemFromAsyncStorage,
  getItemFromAsyncStorage,
  setItemInAsyncStorage,
} from '@/core/storage/asyncStorage';
import {
  USER_AUTH_EMAIL,
  USER_AUTH_PHONE_NUMBER,
  USER_PREFERRED_FIRST_NAME,
} from './signInDetails';

const logger = baseLogger.extend('Passcode Sign In');
const OWNER = 'PASSCODE_SIGN_IN_USER_ID';

export type SignInDetails = { firstName?: string; email?: string; phoneNumber?: string };

let lastRun: Promise<void> = Promise.resolve();

/** Remembers whom to greet. What another customer left is forgotten first. */
export function keepSignInDetails(userId: string, details: SignInDetails): Promise<void> {
  lastRun = lastRun.then(() => keep(userId, details));
  return lastRun;
}

async function keep(userId: string, { firstName, email, phoneNumber }: SignInDetails) {
  const owner = await getItemFromAsyncStorage(OWNER).catch(() => null);
  const isAnother = userId !== '' && userId !== owner;
  await keepOne(USER_PREFERRED_FIRST_NAME, firstName, isAnother, 'user first name');
  await keepOne(USER_AUTH_EMAIL, email, isAnother, 'user email');
  await keepOne(USER_AUTH_PHONE_NUMBER, phoneNumber, isAnother, 'phone number');
  if (isAnother) await setItemInAsyncStorage(OWNER, userId);
}

async function keepOne(key: string, value: string | undefined, isAnother: boolean, name: string) {
  try {
    if (value) await setItemInAsyncStorage(key, value, { throwError: true });
    else if (isAnother) await deleteItemFromAsyncStorage(key);
  } catch (error) {
    logger.error(`Failed to add ${name} in storage for passcode sign in`, { error });
  }
}

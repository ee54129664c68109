import { useEffect } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import {
  selectProfileUserEmail,
  selectProfileUserPhoneNumber,
  selectProfileUserPreferredName,
} from '@/core/profile/profileSelectors';
import {
  deleteItemFromAsyncStorage,
  getItemFromAsyncStorage,
  setItemInAsyncStorage,
} from '@/core/storage/asyncStorage';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { areSecureItemsInMemory } from '@/platform/secureStorage/secureStorage';

const logger = baseLogger.extend('Passcode Sign In');

/** Under which keys the device remembers whom to greet; plain texts, nothing secret. */
export const USER_AUTH_EMAIL = 'USER_AUTH_EMAIL';
export const USER_AUTH_PHONE_NUMBER = 'USER_AUTH_PHONE_NUMBER';
export const USER_PREFERRED_FIRST_NAME = 'USER_PREFERRED_FIRST_NAME';
const OWNER = 'PASSCODE_SIGN_IN_USER_ID';
const DETAILS = [USER_AUTH_EMAIL, USER_AUTH_PHONE_NUMBER, USER_PREFERRED_FIRST_NAME, OWNER];

/** Keeps what greets a returning customer in step with their profile. */
export function useStoreUserInfoForPasscodeSignIn({ skip }: { skip: boolean }) {
  useGetProfileUserQuery(undefined, { skip });
  const userId = useAppSelector(selectUserId);
  const firstName = useAppSelector(selectProfileUserPreferredName);
  const email = useAppSelector(selectProfileUserEmail);
  const phoneNumber = useAppSelector(selectProfileUserPhoneNumber);

  useEffect(() => {
    void keepSignInDetails(userId, { firstName, email, phoneNumber });
  }, [userId, firstName, email, phoneNumber]);
}

/** For whoever has come from a partner's page, where nothing was remembered. */
export function keepKnownDetails(): Promise<void> {
  const state = vantuStore.store.getState();
  return keepSignInDetails(selectUserId(state), {
    firstName: selectProfileUserPreferredName(state),
    email: selectProfileUserEmail(state),
    phoneNumber: selectProfileUserPhoneNumber(state),
  });
}

export type SignInDetails = { firstName?: string; email?: string; phoneNumber?: string };

let lastRun: Promise<void> = Promise.resolve();

/**
 * Remembers whom to greet, but not in a partner's page, which nobody comes back to. What another customer left is
 * forgotten first.
 */
export async function keepSignInDetails(userId: string, details: SignInDetails): Promise<void> {
  if (areSecureItemsInMemory()) return;
  lastRun = lastRun.then(() => keep(userId, details));
  return lastRun;
}

/** Waits for what is still being remembered, which would outlast it. A partner's page has remembered nothing. */
export async function forgetSignInDetails(): Promise<void> {
  if (areSecureItemsInMemory()) return;
  lastRun = lastRun.then(async () => {
    await Promise.allSettled(DETAILS.map(deleteItemFromAsyncStorage));
  });
  return lastRun;
}

async function keep(userId: string, { firstName, email, phoneNumber }: SignInDetails) {
  const owner = await getItemFromAsyncStorage(OWNER).catch(() => null);
  const isAnother = userId !== '' && userId !== owner;
  await keepOne(USER_PREFERRED_FIRST_NAME, firstName, isAnother, 'user first name');
  await keepOne(USER_AUTH_EMAIL, email, isAnother, 'user email');
  await keepOne(USER_AUTH_PHONE_NUMBER, phoneNumber, isAnother, 'user phone number');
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

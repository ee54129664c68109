import type { Dispatch } from '@reduxjs/toolkit';
import { isPasswordNotFoundError, KeychainError } from '@/core/keychain/KeychainError';
import { getPassword } from '@/core/keychain/keychainItems';
import {
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_LEGACY,
} from '@/core/keychain/keychainServices';
import { migrateToSecureStore } from '@/core/keychain/migrateToSecureStore';
import { baseLogger } from '@/core/logger/baseLogger';
import { getItemFromAsyncStorage } from '@/core/storage/asyncStorage';
import {
  USER_AUTH_EMAIL,
  USER_AUTH_PHONE_NUMBER,
  USER_PREFERRED_FIRST_NAME,
} from './signInDetails';

const logger = baseLogger.extend('Passcode Sign In Manager');

export type PasscodeSignInInfo = NonNullable<Awaited<ReturnType<typeof readPasscodeSignInInfo>>>;

/** The record that lets a customer back in by passcode, and whom to greet; nothing without a record. */
export async function readPasscodeSignInInfo() {
  try {
    const [record, details] = await Promise.all([
      getPasscodeSignInKeychainObject(),
      getPasscodeSignInAsyncStorageObject(),
    ]);
    return { ...details, ...record };
  } catch {
    return undefined;
  }
}

/** Whom the passcode screen greets, as far as the device remembers. */
export async function getPasscodeSignInAsyncStorageObject() {
  logger.info('Attempting to get auxiliary passcode sign in info from async storage');
  const details = {
    email: await readDetail(USER_AUTH_EMAIL),
    phone_number: await readDetail(USER_AUTH_PHONE_NUMBER),
    first_name: await readDetail(USER_PREFERRED_FIRST_NAME),
  };
  logger.info('Successfully retrieved credentials from async storage');
  return details;
}

const readDetail = async (key: string): Promise<string | undefined> => {
  const text = await getItemFromAsyncStorage(key).catch(() => null);
  return text ?? undefined;
};

/** What lets a returning customer in with the passcode alone; the key to it comes with the new token. */
export type PasscodeSignInRecord = {
  passcode_login_email: string;
  encrypted_refresh_token: string;
  encryption_iv: string;
};

const EXPECTED_PASSCODE_SIGNIN_KEYCHAIN_VALUES = [
  'passcode_login_email',
  'encrypted_refresh_token',
  'encryption_iv',
];

const isComplete = (record: object): record is PasscodeSignInRecord =>
  EXPECTED_PASSCODE_SIGNIN_KEYCHAIN_VALUES.every((name) => name in record);

const PARSED = 'Successfully parsed passcode sign in object from keychain';

/** Reads the passcode sign-in record, also one that an older install left behind. */
export async function getPasscodeSignInKeychainObject(
  dispatch?: Dispatch,
): Promise<PasscodeSignInRecord> {
  logger.info('Attempting to get passcode sign in object from keychain');
  try {
    return await readRecord(dispatch);
  } catch (err) {
    if (!isPasswordNotFoundError(err)) {
      throw KeychainError.from(
        err,
        'Failed to get passcode sign in password from keychain',
        'GET_PASSWORD_FAILURE',
      );
    }
    logger.warn('Password not found in secure store, migrating it from the legacy keychain', {
      err,
    });
    const migrated = await migrateRecord();
    if (!migrated) throw err;
    return migrated;
  }
}

async function readRecord(dispatch?: Dispatch): Promise<PasscodeSignInRecord> {
  const text = await getPassword({
    service: VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE,
    requireBiometrics: false,
    dispatch,
  });
  const record = JSON.parse(text);
  if (isComplete(record)) {
    logger.info(PARSED);
    return record;
  }
  logger.warn(
    'Failed to get complete passcode sign in keychain. Only the following fields were set:',
    { keychainObjectKeys: Object.keys(record) },
  );
  throw new KeychainError(
    'Incomplete value in passcode sign in keychain found',
    'GET_PASSWORD_FAILURE',
  );
}

async function migrateRecord(): Promise<PasscodeSignInRecord | undefined> {
  const text = await migrateToSecureStore(
    VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_LEGACY,
    VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE,
    false,
  );
  const record = text && JSON.parse(text);
  if (!record || !isComplete(record)) return undefined;
  logger.info(PARSED);
  return record;
}

import type { Dispatch } from '@reduxjs/toolkit';
import { getPassword } from '@/core/keychain/getPassword';
import { isPasswordNotFoundError, KeychainError } from '@/core/keychain/KeychainError';
import {
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_LEGACY,
} from '@/core/keychain/keychainServices';
import { migrateToSecureStore } from '@/core/keychain/migrateToSecureStore';
import { baseLogger } from '@/core/logger/baseLogger';
import { isComplete, type PasscodeSignInRecord } from './PasscodeSignInRecord';

const logger = baseLogger.extend('Passcode Sign In Manager');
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

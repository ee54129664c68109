/*
 * Reads, writes and removes secrets in the encrypted store, one item for each service name.
 * Reading and writing first make sure of a biometry where one is required, then touch the store,
 * and stamp the access time only after success; clearing takes that stamp away. Failures are
 * logged and rethrown as `KeychainError`, except in the sweep over all services, which carries on
 * past them.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { describeError } from '@/core/errors/describeError';
import {
  clearUserKeychainAccessedTimestamp,
  updateUserKeychainAccessedTimestamp,
} from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { resetLegacyPassword } from '@/platform/keychain/legacyKeychain';
import {
  deleteSecureItem,
  getSecureItem,
  setSecureItem,
} from '@/platform/secureStorage/secureStorage';
import { KeychainError, keychainLogger as logger } from './KeychainError';
import {
  LEGACY_SERVICES,
  VANTU_KEYCHAIN_LEGACY,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_LEGACY,
  VANTU_KEYCHAIN_SERVICE,
} from './keychainServices';
import { requireBiometry } from './supportedBiometry';
import './strings';

/**
 * Without `dispatch` the item is handled in the same way, but the access timestamp stays as it
 * was.
 */
type Item = { service: string; requireBiometrics: boolean; dispatch?: Dispatch };

/** Reads an item; a read that is handed `dispatch` counts as the last keychain access. */
export async function getPassword({ service, requireBiometrics, dispatch }: Item) {
  logger.info(`Attempting to get password from keychain for service ${service}`);
  // Stands outside the `try` below, so a missing biometry is logged and wrapped once, not a second
  // time as a failed read.
  const biometry = requireBiometrics ? await findBiometryToRead() : '';
  logger.info(`Attempting to get generic password for service ${service}`);
  try {
    const password = await getSecureItem(service, {
      authenticationPrompt: requireBiometrics ? templateTs1('biometricsPrompt') : undefined,
    });
    // An empty string counts as missing too. The error lands in the `catch` below, which logs it
    // before it reaches the caller.
    if (!password) {
      throw new KeychainError(
        `Password not found in keychain for ${service}`,
        'PASSWORD_NOT_FOUND_FAILURE',
      );
    }
    logger.info(`Successfully got password from keychain via ${biometry}`);
    // Comes after the check above, so neither a failed read nor a missing item renews the access
    // time.
    dispatch?.(updateUserKeychainAccessedTimestamp());
    return password;
  } catch (error) {
    logger.info(`Failed to get password from keychain via ${biometry}. ${describeError(error)}`);
    throw KeychainError.from(error, 'Failed to get password from keychain', 'GET_PASSWORD_FAILURE');
  }
}

/**
 * The name it resolves to is never empty, because `requireBiometry` throws when there is none.
 * `getPassword` uses it for its log lines alone.
 */
async function findBiometryToRead(): Promise<string> {
  logger.info('Attempting to get supported biometry type.');
  try {
    return await requireBiometry();
  } catch (error) {
    logger.info(`Failed to get password from keychain. ${describeError(error)}`, {
      keychainError: error,
    });
    throw KeychainError.from(
      error,
      'Failed to get password from keychain',
      'GET_BIOMETRICS_FAILURE',
    );
  }
}

/**
 * Only reported to the caller. It isn't handed to `setSecureItem`, so changing it doesn't change
 * how anything is stored.
 */
const AES_GCM_STORAGE = 'KeystoreAESGCM';

/** Writes an item; a write that is handed `dispatch` counts as the last keychain access. */
export async function setPassword(item: Item & { value: string }) {
  const { value, service, requireBiometrics, dispatch } = item;
  logger.info(
    `Attempting to set password in keychain ${service} with biometrics: ${requireBiometrics}`,
  );
  // Where a required biometry is lacking this throws before the write, and an item already stored
  // stays as it was.
  const biometry = requireBiometrics ? await findBiometryToWrite() : undefined;
  try {
    await setSecureItem(service, value, {
      authenticationPrompt: templateTs1('biometricsPromptEnrollTitle'),
      requireAuthentication: requireBiometrics,
    });
  } catch (error) {
    logger.error(`Failed to set password in keychain via ${biometry}. ${describeError(error)}`, {
      keychainError: error,
    });
    // The cause isn't passed on in this error; the log entry above is where it can be found.
    throw new KeychainError('Unable to set password in keychain', 'SET_PASSWORD_FAILURE');
  }
  logger.info(
    `Successfully set ${service} password in keychain via ${biometry ?? 'no access control.'}`,
  );
  dispatch?.(updateUserKeychainAccessedTimestamp());
  return { service, storage: AES_GCM_STORAGE };
}

async function findBiometryToWrite(): Promise<string> {
  try {
    return await requireBiometry();
  } catch (error) {
    logger.info(
      `Failed to set password in keychain. Required biometris not available ${describeError(error)}`,
    );
    throw KeychainError.from(error, 'Failed to set password in keychain', 'GET_BIOMETRICS_FAILURE');
  }
}

/** Removes an item with what older installs left of it, or the next read would bring that back. */
export async function clearKeychain(service: string, dispatch?: Dispatch): Promise<true> {
  logger.info(`Attempting to clear keychain for ${service}`);
  try {
    // The deletions run one after another, and the first that fails skips the rest. The timestamp
    // is therefore cleared only when all of them have succeeded.
    await deleteSecureItem(service);
    await resetLegacyPassword(service);
    // Only names of the encrypted store have an entry here. A legacy name finds undefined, and its
    // own reset above is all it needs.
    const legacyService = LEGACY_SERVICES[service];
    if (legacyService) await resetLegacyPassword(legacyService);
  } catch (error) {
    logger.error(`Failed to clear keychain. ${describeError(error)}`, { keychainError: error });
    throw KeychainError.from(error, 'Failed to clear keychain', 'CLEAR_KEYCHAIN_FAILURE');
  }
  logger.info('Successfully cleared keychain');
  dispatch?.(clearUserKeychainAccessedTimestamp());
  return true;
}

/**
 * The legacy names are listed in their own right although clearing their successors covers them.
 * If `deleteSecureItem` fails for a successor, that call ends before it gets to the legacy item,
 * and the later entry still reaches it.
 */
const ALL_SERVICES = [
  VANTU_KEYCHAIN_SERVICE,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE,
  VANTU_KEYCHAIN_LEGACY,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_LEGACY,
];

/** Empties the keychain as far as it lets itself be emptied. */
export async function deleteKeychainEntrys(dispatch?: Dispatch): Promise<void> {
  // One service that fails doesn't stop the others, and the promise resolves even if nothing could
  // be cleared. One success is enough to clear the timestamp, so its absence doesn't prove that
  // every item is gone.
  for (const service of ALL_SERVICES) {
    // `clearKeychain` has logged what went wrong.
    await clearKeychain(service, dispatch).catch(() => {});
  }
}

/*
 * Reads one secret from secure storage, after making sure of the biometry when the caller requires
 * it. That check comes first, so without usable biometrics the storage isn't touched. A failure in
 * either step is logged and leaves as a `KeychainError` whose type tells callers what went wrong.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { updateUserKeychainAccessedTimestamp } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getSecureItem } from '@/platform/secureStorage/secureStorage';
import { KeychainError } from './KeychainError';
import { keychainLogger as logger } from './keychainLogger';
import './keychainStrings';
import { messageOf } from './messageOf';
import { requireBiometry } from './supportedBiometry';

type Options = { service: string; requireBiometrics: boolean; dispatch?: Dispatch };

/** Reads an item; a read that is handed `dispatch` counts as the last keychain access. */
export async function getPassword({ service, requireBiometrics, dispatch }: Options) {
  logger.info(`Attempting to get password from keychain for service ${service}`);
  // Kept outside the `try`, because `findBiometry` logs and converts its own failure, which would
  // otherwise be logged a second time below.
  const biometry = requireBiometrics ? await findBiometry() : '';
  try {
    const password = await getSecureItem(service, {
      authenticationPrompt: requireBiometrics ? templateTs1('biometricsPrompt') : undefined,
    });
    // An empty string counts as missing too. This error passes through the `catch` below, where
    // `from` keeps its type, so callers still see `PASSWORD_NOT_FOUND_FAILURE`.
    if (!password) {
      throw new KeychainError(
        `Password not found in keychain for ${service}`,
        'PASSWORD_NOT_FOUND_FAILURE',
      );
    }
    logger.info(`Successfully got password from keychain via ${biometry}`);
    dispatch?.(updateUserKeychainAccessedTimestamp());
    return password;
  } catch (error) {
    logger.info(`Failed to get password from keychain via ${biometry}. ${messageOf(error)}`);
    throw KeychainError.from(error, 'Failed to get password from keychain', 'GET_PASSWORD_FAILURE');
  }
}

async function findBiometry(): Promise<string> {
  try {
    // The `await` matters: returning the bare promise would let its rejection bypass this `catch`.
    return await requireBiometry();
  } catch (error) {
    logger.info(`Failed to get password from keychain. ${messageOf(error)}`, {
      keychainError: error,
    });
    throw KeychainError.from(
      error,
      'Failed to get password from keychain',
      'GET_BIOMETRICS_FAILURE',
    );
  }
}

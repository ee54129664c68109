/*
 * Writes one secret to the encrypted store and answers with its service name and a fixed storage
 * label. A required biometry is looked up before the write and the access timestamp is set after
 * it, so a failure at either step leaves the timestamp alone and reaches the caller as a
 * `KeychainError`.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { updateUserKeychainAccessedTimestamp } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { setSecureItem } from '@/platform/secureStorage/secureStorage';
import { KeychainError } from './KeychainError';
import { keychainLogger as logger } from './keychainLogger';
import './keychainStrings';
import { messageOf } from './messageOf';
import { requireBiometry } from './supportedBiometry';

/**
 * Told to the caller only; it has no say in how the store encrypts.
 */
const AES_GCM_STORAGE = 'KeystoreAESGCM';

type Options = {
  value: string;
  service: string;
  /**
   * Does two things when true: demands a biometry before the write, and has the store asked to
   * guard the item with authentication.
   */
  requireBiometrics: boolean;
  dispatch?: Dispatch;
};

/** Writes an item; a write that is handed `dispatch` counts as the last keychain access. */
export async function setPassword({ value, service, requireBiometrics, dispatch }: Options) {
  logger.info(
    `Attempting to set password in keychain ${service} with biometrics: ${requireBiometrics}`,
  );
  const biometry = requireBiometrics ? await findBiometry() : undefined;
  try {
    await setSecureItem(service, value, {
      authenticationPrompt: templateTs1('biometricsPromptEnrollTitle'),
      requireAuthentication: requireBiometrics,
    });
  } catch (error) {
    logger.error(`Failed to set password in keychain via ${biometry}. ${messageOf(error)}`, {
      keychainError: error,
    });
    // Carries no cause; the original error is in the log entry above.
    throw new KeychainError('Unable to set password in keychain', 'SET_PASSWORD_FAILURE');
  }
  logger.info(
    `Successfully set ${service} password in keychain via ${biometry ?? 'no access control.'}`,
  );
  dispatch?.(updateUserKeychainAccessedTimestamp());
  return { service, storage: AES_GCM_STORAGE };
}

/**
 * Called outside the `try` of `setPassword`, so a missing biometry isn't logged again as a failed
 * write.
 */
async function findBiometry(): Promise<string> {
  try {
    return await requireBiometry();
  } catch (error) {
    logger.info(
      `Failed to set password in keychain. Required biometris not available ${messageOf(error)}`,
    );
    throw KeychainError.from(error, 'Failed to set password in keychain', 'GET_BIOMETRICS_FAILURE');
  }
}

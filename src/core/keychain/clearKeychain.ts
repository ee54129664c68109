/*
 * Deletes a service's item from secure storage, then resets the legacy password of the same
 * service and of the one that `LEGACY_SERVICES` maps it to, if there is one. The steps run one
 * after another, and the first failure skips the rest, is logged and leaves as a `KeychainError`.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { clearUserKeychainAccessedTimestamp } from '@/core/store/slices/userSlice';
import { resetLegacyPassword } from '@/platform/keychain/legacyKeychain';
import { deleteSecureItem } from '@/platform/secureStorage/secureStorage';
import { KeychainError } from './KeychainError';
import { keychainLogger as logger } from './keychainLogger';
import { LEGACY_SERVICES } from './keychainServices';
import { messageOf } from './messageOf';

/** Removes an item with what older installs left of it, or the next read would bring that back. */
export async function clearKeychain(service: string, dispatch?: Dispatch): Promise<true> {
  logger.info(`Attempting to clear keychain for ${service}`);
  try {
    await deleteSecureItem(service);
    await resetLegacyPassword(service);
    const legacyService = LEGACY_SERVICES[service];
    if (legacyService) await resetLegacyPassword(legacyService);
  } catch (error) {
    logger.error(`Failed to clear keychain. ${messageOf(error)}`, { keychainError: error });
    throw KeychainError.from(error, 'Failed to clear keychain', 'CLEAR_KEYCHAIN_FAILURE');
  }
  logger.info('Successfully cleared keychain');
  // Reached only when each removal went through, so after a failed clear the timestamp still
  // stands.
  dispatch?.(clearUserKeychainAccessedTimestamp());
  return true;
}

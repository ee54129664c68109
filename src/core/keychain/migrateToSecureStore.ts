/*
 * Copies a password from the legacy keychain to the encrypted store and hands it back for
 * immediate use. The legacy item is looked for, then read, then written under the new service
 * name; a failure at any of these steps is logged and ends in null instead of an error. Nothing
 * here deletes the legacy item, so a copy that failed can be tried again.
 */
import { describeError } from '@/core/errors/describeError';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getLegacyPassword, hasLegacyPassword } from '@/platform/keychain/legacyKeychain';
import { setSecureItem } from '@/platform/secureStorage/secureStorage';
import { keychainLogger as logger } from './KeychainError';
import { isBoundToBiometrics } from './supportedBiometry';
import './strings';

/** Copies what an older install left into the encrypted store; null when there is nothing to copy. */
export async function migrateToSecureStore(
  legacyService: string,
  service: string,
  requireAuthentication: boolean,
): Promise<string | null> {
  logger.info(`Migrating ${legacyService} to ${service} in the secure store`);
  const password = await readLegacyPassword(legacyService);
  // A missing item, a failed read and an empty password all end here; only the log tells them
  // apart.
  if (!password) return null;
  try {
    await setSecureItem(service, password, {
      authenticationPrompt: templateTs1('biometricsPrompt'),
      requireAuthentication,
    });
  } catch (errorObj) {
    logger.error('Failed to migrate token to the secure store', { errorObj });
    // The password is known by now but held back: a result other than null means that the
    // encrypted store has taken it.
    return null;
  }
  logger.info('Token migrated to the secure store');
  return password;
}

async function readLegacyPassword(service: string): Promise<string | undefined> {
  try {
    // Looking first means that the read, which brings a prompt text with it, is called only when
    // there is something to open.
    if (!(await hasLegacyPassword(service))) {
      logger.info('No token found in keychain for the migration');
      return undefined;
    }
  } catch (error) {
    logger.error(
      `Failed to check if token exists in keychain for the migration: ${describeError(error)}`,
      { error },
    );
    return undefined;
  }
  logger.info('Key found in keychain for the migration');
  try {
    return await getLegacyPassword(service, {
      prompt: templateTs1('biometricsPrompt'),
      isBoundToBiometrics: isBoundToBiometrics(),
    });
  } catch (error) {
    logger.error(`Failed to get token from keychain for the migration: ${describeError(error)}`, {
      error,
    });
    return undefined;
  }
}

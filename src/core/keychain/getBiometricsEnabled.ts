/*
 * Answers from the Face ID permission on iOS and from the biometry type on Android, and with
 * `true` on any other platform. A check that fails is logged and thrown as a `KeychainError`, so
 * callers can tell "not enabled" from "couldn't find out".
 */
import { checkFaceId, getBiometryType } from '@/platform/keychain/biometrics';
import { isAndroid } from '@/platform/os/isAndroid';
import { isIOS } from '@/platform/os/isIOS';
import { KeychainError } from './KeychainError';
import { keychainLogger as logger } from './keychainLogger';
import { messageOf } from './messageOf';

const CHECKED = 'Successfully checked Biometrics are enabled';

/** Whether the customer has enrolled a finger or face that the app may ask for. */
export async function getBiometricsEnabled(): Promise<boolean> {
  logger.info('Attempting to check Biometrics are enabled');
  try {
    if (isIOS()) {
      const permissionIOS = await checkFaceId();
      logger.info(CHECKED, { permissionIOS });
      // Any status but `granted` means no, even when a face is enrolled.
      return permissionIOS === 'granted';
    }
    if (isAndroid()) {
      const biometryTypeAndroid = await getBiometryType();
      logger.info(CHECKED, { biometryTypeAndroid });
      // The type itself goes to the log only; its strength plays no part here.
      return biometryTypeAndroid !== null;
    }
    return true;
  } catch (error) {
    logger.info(`Failed to check Biometrics are enabled. ${messageOf(error)}`);
    throw new KeychainError('Failed to check Biometrics are enabled', 'GET_BIOMETRICS_FAILURE');
  }
}

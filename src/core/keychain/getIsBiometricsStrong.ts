/*
 * Puts one question to an Android device and two to an iOS device, and gives `false` on any other
 * platform. A question that fails ends in a thrown `KeychainError` instead of `false`.
 */
import { canAuthenticate, checkFaceId, hasSecureHardware } from '@/platform/keychain/biometrics';
import { isAndroid } from '@/platform/os/isAndroid';
import { isIOS } from '@/platform/os/isIOS';
import { isBoundToBiometrics } from './isBoundToBiometrics';
import { KeychainError } from './KeychainError';
import { keychainLogger as logger } from './keychainLogger';
import { messageOf } from './messageOf';

const CHECKED = 'Successfully checked Biometrics are strong';

/** Whether the device could guard the app with biometrics, enrolled or not. */
export async function getIsBiometricsStrong(): Promise<boolean> {
  logger.info('Attempting to check Biometrics are strong');
  try {
    if (isAndroid()) {
      // `isBoundToBiometrics` is false only for a development build on iOS, so on this branch it
      // passes `true`.
      const isSecureHardware = await hasSecureHardware(isBoundToBiometrics());
      logger.info(CHECKED, { securityLevelAndroid: isSecureHardware });
      return isSecureHardware;
    }
    if (isIOS()) {
      const faceId = await checkFaceId();
      const canImplyAuthIOS = await canAuthenticate();
      logger.info(CHECKED, { canImplyAuthIOS });
      // Both answers count: being able to authenticate while Face ID is `unavailable` gives
      // `false`, but with any other status it gives `true`, granted or not.
      return canImplyAuthIOS && faceId !== 'unavailable';
    }
    return false;
  } catch (error) {
    logger.info(`Failed to check Biometrics are strong. ${messageOf(error)}`);
    throw new KeychainError('Failed to check Biometrics are strong', 'GET_BIOMETRICS_FAILURE');
  }
}

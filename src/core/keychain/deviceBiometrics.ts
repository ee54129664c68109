/*
 * Finds out what the device's biometrics allow, with a separate route for iOS and Android, and
 * leads the customer to the settings. The two checks throw when they can't get an answer, so
 * `false` is a real no; the permission request and the jumps to the settings only log a failure.
 * On any other platform biometrics count as enabled but not as strong, and the remaining functions
 * do nothing.
 */
import { Alert, Linking } from 'react-native';
import { describeError } from '@/core/errors/describeError';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  canAuthenticate,
  checkFaceId,
  getBiometryType,
  hasSecureHardware,
  requestFaceId,
} from '@/platform/keychain/biometrics';
import { isAndroid, isIOS } from '@/platform/os';
import { KeychainError, keychainLogger as logger } from './KeychainError';
import { isBoundToBiometrics } from './supportedBiometry';
import './strings';

const ENABLED_CHECKED = 'Successfully checked Biometrics are enabled';
const STRENGTH_CHECKED = 'Successfully checked Biometrics are strong';

/** Whether the customer has enrolled a finger or face that the app may ask for. */
export async function getBiometricsEnabled(): Promise<boolean> {
  logger.info('Attempting to check Biometrics are enabled');
  try {
    if (isIOS()) {
      const permissionIOS = await checkFaceId();
      logger.info(ENABLED_CHECKED, { permissionIOS });
      // iOS is asked for the app's permission, so an enrolled face that the app may not use gives
      // `false`.
      return permissionIOS === 'granted';
    }
    if (isAndroid()) {
      const biometryTypeAndroid = await getBiometryType();
      logger.info(ENABLED_CHECKED, { biometryTypeAndroid });
      // Android is asked for the kind of biometry instead, and any kind is enough.
      return biometryTypeAndroid !== null;
    }
    return true;
  } catch (error) {
    logger.info(`Failed to check Biometrics are enabled. ${describeError(error)}`);
    throw new KeychainError('Failed to check Biometrics are enabled', 'GET_BIOMETRICS_FAILURE');
  }
}

/** Whether the device could guard the app with biometrics, enrolled or not. */
export async function getIsBiometricsStrong(): Promise<boolean> {
  logger.info('Attempting to check Biometrics are strong');
  try {
    if (isAndroid()) {
      const isSecureHardware = await hasSecureHardware(isBoundToBiometrics());
      logger.info(STRENGTH_CHECKED, { securityLevelAndroid: isSecureHardware });
      return isSecureHardware;
    }
    if (isIOS()) {
      const faceId = await checkFaceId();
      const canImplyAuthIOS = await canAuthenticate();
      logger.info(STRENGTH_CHECKED, { canImplyAuthIOS });
      // Only `unavailable` rules Face ID out. A permission that hasn't been granted can therefore
      // pass here while `getBiometricsEnabled` answers `false`.
      return canImplyAuthIOS && faceId !== 'unavailable';
    }
    return false;
  } catch (error) {
    logger.info(`Failed to check Biometrics are strong. ${describeError(error)}`);
    throw new KeychainError('Failed to check Biometrics are strong', 'GET_BIOMETRICS_FAILURE');
  }
}

/**
 * Resolves whatever the customer answers, and also when the request fails. The status is only
 * logged, so a caller that depends on it has to ask `getBiometricsEnabled` afterwards.
 */
export async function requestFaceIDPermissions(): Promise<void> {
  if (!isIOS()) return;
  try {
    const status = await requestFaceId();
    logger.debug('Request permissions for FaceID', { status });
  } catch (error) {
    logger.info('Failed to get the necessary permissions for Face ID.', {
      error,
    });
  }
}

/** Asks the customer to enrol biometrics, and takes them to where the system lets them. */
export async function openBiometricsSettings(): Promise<void> {
  logger.info('Prompting user to open Biometrics settings');
  // `ask` only puts up the alert, so the promise resolves without waiting for a button, and the
  // caller doesn't learn which one was pressed.
  if (isIOS()) ask('IOS', openAppSettings);
  else if (isAndroid()) ask('Android', openSecuritySettings);
}

/**
 * `os` completes the string keys: `'IOS'` looks up `activateBiometricsModalHeaderIOS`, so both
 * endings need their own header and subheader. The title must be a string, hence the fallback; the
 * message may be left undefined.
 */
function ask(os: 'IOS' | 'Android', onSettingsPress: () => Promise<void>) {
  Alert.alert(
    templateTs1(`activateBiometricsModalHeader${os}`) ?? '',
    templateTs1(`activateBiometricsModalSubheader${os}`),
    [
      { text: templateTs1('cancel'), style: 'cancel' },
      { text: templateTs1('settings'), style: 'default', onPress: onSettingsPress },
    ],
  );
}

async function openAppSettings() {
  logger.info('Attempting to navigate to App settings on iOS');
  // This runs as a button handler whose promise the alert doesn't wait for, so a rejection that
  // isn't caught here would go unhandled.
  try {
    await Linking.openSettings();
    logger.info('Successfully navigated to App settings on iOS');
  } catch {
    logger.info('Failed to navigate to App settings on iOS');
  }
}

async function openSecuritySettings() {
  logger.info('Attempting to navigate to Biometrics enrollment on Android');
  try {
    // Intents exist on Android only, which is why `openBiometricsSettings` checks the platform
    // first. This action opens the system's security settings as a whole, from where the customer
    // finds the enrolment.
    await Linking.sendIntent('android.settings.SECURITY_SETTINGS');
    logger.info('Successfully started biometrcis enrollment on Android');
  } catch {
    logger.info('Failed to navigate to Biometrics enrollment on Android');
  }
}

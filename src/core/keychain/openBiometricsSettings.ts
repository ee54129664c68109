/*
 * Shows an alert whose settings button opens the app's own settings on iOS and the system's
 * security settings on Android. The platform picks both the texts and the action; on others
 * nothing is shown. If the settings can't be opened, that is logged and not thrown.
 */
import { Alert, Linking } from 'react-native';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isAndroid } from '@/platform/os/isAndroid';
import { isIOS } from '@/platform/os/isIOS';
import { keychainLogger as logger } from './keychainLogger';
import './keychainStrings';

/** Asks the customer to enrol biometrics, and takes them to where the system lets them. */
export async function openBiometricsSettings(): Promise<void> {
  logger.info('Prompting user to open Biometrics settings');
  // Neither branch waits for an answer, so the promise resolves while the alert may still be open.
  // It says nothing about whether biometrics were enrolled.
  if (isIOS()) ask('IOS', openAppSettings);
  else if (isAndroid()) ask('Android', openSecuritySettings);
}

/**
 * `os` becomes the end of a string key: 'IOS' leads to `activateBiometricsModalHeaderIOS`. Its
 * spelling must match the keys in the string table.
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
    // React Native offers `sendIntent` on Android only, so this must stay behind the platform
    // check.
    await Linking.sendIntent('android.settings.SECURITY_SETTINGS');
    logger.info('Successfully started biometrcis enrollment on Android');
  } catch {
    logger.info('Failed to navigate to Biometrics enrollment on Android');
  }
}

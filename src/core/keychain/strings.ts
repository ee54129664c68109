/*
 * Adds the keychain's texts to the shared string table when imported, which is why modules that
 * look them up import it for that effect alone.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  biometricsPrompt: 'Unlock Tamlo',
  biometricsPromptEnrollTitle: 'Confirm it’s you',
  activateBiometricsModalHeaderIOS: 'Turn on Face ID or Touch ID',
  activateBiometricsModalSubheaderIOS: 'Allow it for Tamlo in Settings to unlock the app quickly.',
  activateBiometricsModalHeaderAndroid: 'Turn on biometrics',
  activateBiometricsModalSubheaderAndroid:
    'Add a fingerprint or face in your phone’s settings to unlock the app quickly.',
});

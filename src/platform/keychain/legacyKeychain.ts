import * as Keychain from 'react-native-keychain';

/**
 * Where older installs filed their passwords, by service name. `isBoundToBiometrics` says whether
 * the item opens only to the fingerprints and faces enrolled when it was written.
 */
export const hasLegacyPassword = (service: string): Promise<boolean> =>
  Keychain.hasGenericPassword({ service });

export async function getLegacyPassword(
  service: string,
  { prompt, isBoundToBiometrics }: { prompt?: string; isBoundToBiometrics: boolean },
): Promise<string | undefined> {
  const credentials = await Keychain.getGenericPassword({
    service,
    authenticationPrompt: { title: prompt },
    accessControl: isBoundToBiometrics ? Keychain.ACCESS_CONTROL.BIOMETRY_CURRENT_SET : undefined,
  });
  return credentials ? credentials.password : undefined;
}

export async function resetLegacyPassword(service: string): Promise<void> {
  await Keychain.resetGenericPassword({ service });
}

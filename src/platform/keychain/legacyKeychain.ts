/** Few customers still have anything here, so the package loads only when it is asked. */
const loadKeychain = () => import('react-native-keychain');

/** Where older installs filed their passwords, by service name. */
export async function hasLegacyPassword(service: string): Promise<boolean> {
  const { hasGenericPassword } = await loadKeychain();
  return hasGenericPassword({ service });
}

type Options = {
  prompt?: string;
  /** Whether it opens only to the fingers and faces enrolled when it was written. */
  isBoundToBiometrics: boolean;
};

export async function getLegacyPassword(
  service: string,
  { prompt, isBoundToBiometrics }: Options,
): Promise<string | undefined> {
  const { ACCESS_CONTROL, getGenericPassword } = await loadKeychain();
  const credentials = await getGenericPassword({
    service,
    authenticationPrompt: { title: prompt },
    accessControl: isBoundToBiometrics ? ACCESS_CONTROL.BIOMETRY_CURRENT_SET : undefined,
  });
  return credentials ? credentials.password : undefined;
}

export async function resetLegacyPassword(service: string): Promise<void> {
  const { resetGenericPassword } = await loadKeychain();
  await resetGenericPassword({ service });
}

/** No browser holds anything from older installs. */
export const hasLegacyPassword = async (_service: string): Promise<boolean> => false;

export const getLegacyPassword = async (
  _service: string,
  _options: { prompt?: string; isBoundToBiometrics: boolean },
): Promise<string | undefined> => undefined;

export const resetLegacyPassword = async (_service: string): Promise<void> => {};

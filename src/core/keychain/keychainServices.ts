import { config } from '@/core/settings/config';

/** Each names one item, in the encrypted store or in the keychain of older installs. */
export const VANTU_KEYCHAIN_SERVICE = config.VANTU_KEYCHAIN_SERVICE_SECURE_STORE;
export const VANTU_KEYCHAIN_LEGACY = config.VANTU_KEYCHAIN_SERVICE_KEYCHAIN;
export const VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE =
  config.VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_SECURE_STORE;
export const VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_LEGACY = `${config.VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_KEYCHAIN}-v2`;

/** Where older installs kept what now lies in the encrypted store. */
export const LEGACY_SERVICES: Record<string, string | undefined> = {
  [VANTU_KEYCHAIN_SERVICE]: VANTU_KEYCHAIN_LEGACY,
  [VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE]: VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_LEGACY,
};

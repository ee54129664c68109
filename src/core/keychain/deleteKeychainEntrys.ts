import type { Dispatch } from '@reduxjs/toolkit';
import { clearKeychain } from './clearKeychain';
import {
  VANTU_KEYCHAIN_LEGACY,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_LEGACY,
  VANTU_KEYCHAIN_SERVICE,
} from './keychainServices';

const ALL_SERVICES = [
  VANTU_KEYCHAIN_SERVICE,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE,
  VANTU_KEYCHAIN_LEGACY,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_LEGACY,
];

/** Empties the keychain as far as it lets itself be emptied. */
export async function deleteKeychainEntrys(dispatch?: Dispatch): Promise<void> {
  for (const service of ALL_SERVICES) {
    // `clearKeychain` has logged what went wrong.
    await clearKeychain(service, dispatch).catch(() => {});
  }
}

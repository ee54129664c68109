import type { Dispatch } from '@reduxjs/toolkit';
import { isPasswordNotFoundError } from '@/core/keychain/KeychainError';
import { clearKeychain, getPassword, setPassword } from '@/core/keychain/keychainItems';
import { VANTU_KEYCHAIN_SERVICE } from '@/core/keychain/keychainServices';
import { isBiometricsSupported } from '@/core/keychain/supportedBiometry';
import {
  BOOLEAN_ASYNC_STORAGE_TRUE,
  deleteItemFromAsyncStorage,
  getItemFromAsyncStorage,
  setItemInAsyncStorage,
} from '@/core/storage/asyncStorage';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';

/** The system's prompt waits until the app has come up. */
export const BIOMETRICS_PROMPT_DELAY = HALF_SEC_IN_MS;
export const BIOMETRIC_UNLOCK_ENABLED = 'BIOMETRIC_UNLOCK_ENABLED';

/**
 * An item that opens only to the fingers and faces that were enrolled when the customer signed in.
 * What it holds means nothing; that the system hands it out does.
 */
const ITEM = { service: VANTU_KEYCHAIN_SERVICE, requireBiometrics: true };

export const isBiometricUnlockEnabled = async (): Promise<boolean> =>
  (await getItemFromAsyncStorage(BIOMETRIC_UNLOCK_ENABLED).catch(() => null)) ===
  BOOLEAN_ASYNC_STORAGE_TRUE;

/** Asks a customer who just signed in to show the finger or face that opens the app from then on. */
export async function enableBiometricUnlock(dispatch: Dispatch): Promise<boolean> {
  try {
    if (await isBiometricUnlockEnabled()) return true;
    if (!(await isBiometricsSupported())) return false;
    await setPassword({ ...ITEM, value: 'unlocked', dispatch });
    await setItemInAsyncStorage(BIOMETRIC_UNLOCK_ENABLED, BOOLEAN_ASYNC_STORAGE_TRUE, {
      throwError: true,
    });
    return true;
  } catch {
    return false;
  }
}

export async function unlockWithBiometrics(dispatch: Dispatch): Promise<boolean> {
  try {
    return (await isBiometricUnlockEnabled()) && !!(await getPassword({ ...ITEM, dispatch }));
  } catch (error) {
    // The system drops the item when someone enrols another finger or face.
    if (isPasswordNotFoundError(error)) await disableBiometricUnlock();
    return false;
  }
}

export async function disableBiometricUnlock(): Promise<void> {
  if (!(await isBiometricUnlockEnabled())) return;
  await deleteItemFromAsyncStorage(BIOMETRIC_UNLOCK_ENABLED).catch(() => {});
  await clearKeychain(VANTU_KEYCHAIN_SERVICE).catch(() => {});
}

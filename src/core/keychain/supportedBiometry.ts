/*
 * Asks the platform which biometry it has and gives the answer in three forms: a name or null, a
 * name or a thrown `KeychainError`, and a plain boolean for callers that want no errors. The
 * latter two both build on the first, so each call asks the platform anew.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { describeError } from '@/core/errors/describeError';
import { isDev } from '@/core/settings/environment';
import { clearUserKeychainAccessedTimestamp } from '@/core/store/slices/userSlice';
import { getBiometryType } from '@/platform/keychain/biometrics';
import { isIOS } from '@/platform/os';
import { KeychainError, keychainLogger as logger } from './KeychainError';

/** The biometry the device can ask for, or null. */
export async function getSupportedBiometry(): Promise<string | null> {
  logger.info('Checking if biometrics are supported via Keychain');
  const biometry = await getBiometryType();
  logger.info(`Biometrics are supported ${biometry ?? ''}`);
  return biometry;
}

export async function requireBiometry(): Promise<string> {
  const biometry = await getSupportedBiometry();
  if (!biometry) throw new KeychainError('Biometrics not supported', 'GET_BIOMETRICS_FAILURE');
  return biometry;
}

export async function isBiometricsSupported(dispatch?: Dispatch): Promise<boolean> {
  try {
    const isSupported = (await getSupportedBiometry()) !== null;
    // Only a definite "none" clears the access timestamp. A check that fails also gives false, in
    // the `catch` below, but leaves the timestamp, since it has learned nothing about the device.
    if (!isSupported) dispatch?.(clearUserKeychainAccessedTimestamp());
    return isSupported;
  } catch (error) {
    logger.error(`Unable to get supported biometrics. ${describeError(error)}`);
    return false;
  }
}

/** The iOS simulator of a development build can't open what is bound to enrolled biometrics. */
export const isBoundToBiometrics = () => !(isDev() && isIOS());

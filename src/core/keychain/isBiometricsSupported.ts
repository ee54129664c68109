/*
 * Reduces the biometry lookup to yes or no, counting a failed lookup as no.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { clearUserKeychainAccessedTimestamp } from '@/core/store/slices/userSlice';
import { keychainLogger as logger } from './keychainLogger';
import { messageOf } from './messageOf';
import { getSupportedBiometry } from './supportedBiometry';

export async function isBiometricsSupported(dispatch?: Dispatch): Promise<boolean> {
  try {
    const isSupported = (await getSupportedBiometry()) !== null;
    // Only a definite no clears the timestamp. A lookup that throws also gives `false`, but leaves
    // the last access on record.
    if (!isSupported) dispatch?.(clearUserKeychainAccessedTimestamp());
    return isSupported;
  } catch (error) {
    logger.error(`Unable to get supported biometrics. ${messageOf(error)}`);
    return false;
  }
}

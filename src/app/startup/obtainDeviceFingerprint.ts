import { getMessageFromError } from '@/core/errors/getMessageFromError';
import { config } from '@/core/settings/config';
import { updateDeviceFingerprint } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { retryAsync } from '@/core/time/retryAsync';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { isIOS } from '@/platform/os';
import { RnSigmaDevice } from '@/platform/RnSigmaDevice';
import { startupLogger as logger } from './startupLogger';

export class DeviceFingerprintError extends Error {
  override readonly name = 'DeviceFingerprintError';
}

/** Gets the token that sign-in requests carry; without one, signing in goes on all the same. */
export async function obtainDeviceFingerprint(): Promise<void> {
  logger.info('Attempting to get device fingerprint.');
  try {
    const token = await retryAsync({
      fn: requestToken,
      maxRetryCount: 5,
      delayInMs: ONE_SEC_IN_MS,
      customErrorMessage: 'Retrying acquiring device fingerprint.',
    });
    keepToken(token);
    logger.info('Successfully initialized device fingerprint.');
    logger.debug(`Platform: ${isIOS() ? 'iOS' : 'Android'}`);
  } catch (error) {
    logger.error(`Failed to initialize device fingerprint. ${getMessageFromError(error)}`);
  }
}

async function requestToken() {
  try {
    const { sessionToken } = await RnSigmaDevice.initializeSDK(config.SOCURE_KEY, {});
    return sessionToken;
  } catch (error) {
    throw new DeviceFingerprintError(`${getMessageFromError(error)} `);
  }
}

function keepToken(token: string) {
  try {
    vantuStore.store.dispatch(updateDeviceFingerprint(token));
  } catch (error) {
    logger.error(`Unable to set device fingerprint. ${getMessageFromError(error)}`);
    throw new DeviceFingerprintError('Unable to set device fingerprint');
  }
}

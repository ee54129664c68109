/*
 * Asks for permission to use Face ID on iOS and does nothing elsewhere. Status and errors go to
 * the log alone, so the resolved promise doesn't tell callers whether permission was given.
 */
import { requestFaceId } from '@/platform/keychain/biometrics';
import { isIOS } from '@/platform/os/isIOS';
import { keychainLogger as logger } from './keychainLogger';
import { messageOf } from './messageOf';

export async function requestFaceIDPermissions(): Promise<void> {
  if (!isIOS()) return;
  try {
    const status = await requestFaceId();
    logger.debug('Request permissions for FaceID', { status });
  } catch (error) {
    logger.info('Failed to get the necessary permissions for Face ID.', {
      errorMessage: messageOf(error),
      error,
    });
  }
}

import { getBiometryType } from '@/platform/keychain/biometrics';
import { KeychainError } from './KeychainError';
import { keychainLogger as logger } from './keychainLogger';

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

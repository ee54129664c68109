import type { Auth0Token } from '@/core/auth/Auth0Token';
import { getPassword, setPassword } from '@/core/keychain/keychainItems';
import { VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE } from '@/core/keychain/keychainServices';
import { vantuStore } from '@/core/store/vantuStore';
import { buildSession } from './buildSession';
import { dangerouslyGetSessionFromStore } from './heldSession';
import { sessionLogger as logger } from './sessionLogger';
import type { Session } from './types';

/** Leaves what a returning customer needs to come back with the passcode alone. */
export async function encryptAndWriteRefreshTokenForPasscodeSignIn(session: Session) {
  const { passcodeLoginEncryptionKey, refreshToken, passcodeUserEmail } = session;
  if (!passcodeLoginEncryptionKey || !refreshToken || !passcodeUserEmail) return;
  try {
    const { encryptAES } = await import('@/core/encryption/aes');
    const encrypted = encryptAES(refreshToken, passcodeLoginEncryptionKey);
    if (!encrypted) return;
    logger.info('Attempting to set encrypted passcode sign in information in keychain');
    await setPassword({
      value: JSON.stringify({
        passcode_login_email: passcodeUserEmail,
        encrypted_refresh_token: encrypted.cipher,
        encryption_iv: encrypted.iv,
      }),
      service: VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE,
      requireBiometrics: false,
      dispatch: vantuStore.store.dispatch,
    });
    logger.info('Successfully set encrypted passcode sign in information in keychain');
  } catch {
    logger.error('Failed to set encrypted passcode sign in information in keychain');
  }
}

/**
 * For a token that comes when the app has closed on its customer: the passcode must open this one, as
 * the one before it is spent. Whoever has signed out left no record behind.
 */
export async function renewPasscodeRecord(token: Auth0Token, refreshToken: string) {
  if (dangerouslyGetSessionFromStore()) return;
  const session = buildSession(token, refreshToken);
  const record = await getPassword({
    service: VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE,
    requireBiometrics: false,
  }).catch(() => '{}');
  if (JSON.parse(record).passcode_login_email !== session.passcodeUserEmail) return;
  await encryptAndWriteRefreshTokenForPasscodeSignIn(session);
}

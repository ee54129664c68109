import { SHOULD_AUTOBATCH } from '@reduxjs/toolkit';
import type { Auth0Token } from '@/core/auth/Auth0Token';
import { setPassword } from '@/core/keychain/keychainItems';
import { VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE } from '@/core/keychain/keychainServices';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { isSameUser } from './accessToken';
import { buildSession } from './buildSession';
import { nextSessionVersion, readSession, writeStoredSession } from './heldSession';
import { waitForRenewal } from './renewalUnderWay';
import { sessionLogger as logger } from './sessionLogger';
import type { Session } from './types';

/** Makes a token the session. Without a refresh token it goes on with the same person's held one. */
export async function setSession(token: Auth0Token, refreshToken?: string): Promise<Session> {
  const built = buildSession(token, refreshToken ?? (await heldRefreshToken(token)));
  const session = { ...built, idToken: token.idToken };
  vantuStore.store.dispatch(updateSession(session));
  await keep(session);
  return session;
}

/** The same, and no screen sees the new session without its user id. */
export async function setSessionAndUserId(token: Auth0Token, refreshToken?: string) {
  const session = buildSession(token, refreshToken ?? (await heldRefreshToken(token)));
  vantuStore.store.dispatch({ ...updateSession(session), meta: { [SHOULD_AUTOBATCH]: true } });
  vantuStore.store.dispatch(updateUserId(session.userId ?? null));
  await keep(session);
  return session;
}

async function heldRefreshToken(token: Auth0Token): Promise<string | undefined> {
  await waitForRenewal();
  const held = await readSession();
  return held && isSameUser(held.token, token) ? held.refreshToken : undefined;
}

async function keep(session: Session) {
  nextSessionVersion();
  await writeStoredSession(session);
  logger.info('Session updated');
  logger.debug('Session updated: ', withoutSecrets(session));
  await encryptAndWriteRefreshTokenForPasscodeSignIn(session);
}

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

/** What the log may know of a session. */
function withoutSecrets(session: Session) {
  const { refreshToken, idToken, passcodeLoginEncryptionKey, token, ...rest } = session;
  const { expiresIn, tokenType, scope } = token;
  return { ...rest, token: { expiresIn, tokenType, scope } };
}

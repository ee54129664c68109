import { SHOULD_AUTOBATCH } from '@reduxjs/toolkit';
import type { Auth0Token } from '@/core/auth/Auth0Token';
import { selectIsPageCovered, updateSession } from '@/core/store/slices/sessionSlice';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { isSameUser } from './accessToken';
import { buildSession } from './buildSession';
import {
  getSessionVersion,
  nextSessionVersion,
  readSession,
  writeStoredSession,
} from './heldSession';
import { encryptAndWriteRefreshTokenForPasscodeSignIn } from './passcodeRecord';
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
  const version = getSessionVersion();
  await writeStoredSession(session);
  // Whoever has signed out meanwhile, maybe in another tab, leaves nothing behind. The passcode must open this one.
  const isCovered = selectIsPageCovered(vantuStore.store.getState());
  if (version !== getSessionVersion() && !isCovered) return;
  logger.info('Session updated');
  logger.debug('Session updated: ', withoutSecrets(session));
  await encryptAndWriteRefreshTokenForPasscodeSignIn(session);
}

/** What the log may know of a session. */
function withoutSecrets(session: Session) {
  const { refreshToken, idToken, passcodeLoginEncryptionKey, token, ...rest } = session;
  const { expiresIn, tokenType, scope } = token;
  return { ...rest, token: { expiresIn, tokenType, scope } };
}

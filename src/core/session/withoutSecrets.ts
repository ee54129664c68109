import type { Session } from './types';

/** What the log may know of a session. */
export function withoutSecrets(session: Session) {
  const { refreshToken, idToken, passcodeLoginEncryptionKey, token, ...rest } = session;
  const { expiresIn, tokenType, scope } = token;
  return { ...rest, token: { expiresIn, tokenType, scope } };
}

import { dangerouslyGetSessionFromStore } from './dangerouslyGetSessionFromStore';
import { isSameUser } from './isSameUser';
import { renewSession } from './renewSession';
import type { Session } from './types';

/**
 * A fresh session in place of the given one, which stays as it is when it can't be refreshed.
 * Nothing when the refresh failed or the customer has left.
 */
export async function refreshSession(
  session: Session,
  maxRetryCount = 2,
): Promise<Session | undefined> {
  if (!session.refreshToken) return session;
  const refreshToken = latestRefreshToken(session);
  return refreshToken ? renewSession({ refreshToken, maxRetryCount }) : undefined;
}

/** The session may have been refreshed since the caller got it, and its own refresh token be spent. */
export function latestRefreshToken(session: Session): string | undefined {
  const held = dangerouslyGetSessionFromStore();
  return held && isSameUser(held.token, session.token) ? held.refreshToken : undefined;
}

export const refreshSessionViaToken = (refreshToken: string): Promise<Session | undefined> =>
  renewSession({ refreshToken, maxRetryCount: 3 });

import { refreshAuth0Token } from '@/core/auth/refreshAuth0Token';
import { retryAsync } from '@/core/time/retryAsync';
import { ONE_MIN_IN_MS } from '@/core/time/timeConstants';
import { getNetworkState } from '@/platform/networkState';
import { isSameUser } from './accessToken';
import { dangerouslyGetSessionFromStore, getSessionVersion, readSession } from './heldSession';
import { shareRenewal } from './renewalUnderWay';
import { sessionLogger as logger } from './sessionLogger';
import { setSession } from './setSession';
import type { Session } from './types';

/** The current session, refreshed when it is about to expire; nothing when there is none to use. */
export async function getSession(): Promise<Session | undefined> {
  const session = await readSession();
  if (!session?.refreshToken) return session;
  const isAboutToExpire = session.expirationTime - Date.now() < ONE_MIN_IN_MS;
  return isAboutToExpire ? refreshSession(session) : session;
}

/** Without a network a session that can't be refreshed now isn't lost. */
export async function getLastingSession(): Promise<Session | undefined> {
  const session = await getSession();
  if (session) return session;
  const { isInternetReachable } = await getNetworkState();
  return isInternetReachable === false ? dangerouslyGetSessionFromStore() : undefined;
}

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

export const refreshSessionViaToken = (refreshToken: string): Promise<Session | undefined> =>
  renewSession({ refreshToken, maxRetryCount: 3 });

/** The session may have been refreshed since the caller got it, and its own refresh token be spent. */
export function latestRefreshToken(session: Session): string | undefined {
  const held = dangerouslyGetSessionFromStore();
  return held && isSameUser(held.token, session.token) ? held.refreshToken : undefined;
}

type Renewal = {
  refreshToken: string;
  maxRetryCount: number;
  /** Stores the new session. */
  store?: typeof setSession;
};

/** Trades a refresh token for a new session; nothing when the identity provider doesn't give one. */
export const renewSession = (renewal: Renewal): Promise<Session | undefined> =>
  shareRenewal(renewal.refreshToken, async () => {
    try {
      return await renew(renewal);
    } catch (error) {
      logger.error('Unable to refresh session', { error });
      return undefined;
    }
  });

async function renew({ refreshToken, maxRetryCount, store = setSession }: Renewal) {
  logger.info('Attempting to refresh session');
  const version = getSessionVersion();
  const token = await retryAsync({ fn: () => refreshAuth0Token(refreshToken), maxRetryCount });
  if (version !== getSessionVersion()) {
    logger.info('Refreshed session dropped: the customer signed out or in meanwhile');
    return dangerouslyGetSessionFromStore();
  }
  logger.info('Session refreshed');
  return store(token, token.refreshToken ?? refreshToken);
}

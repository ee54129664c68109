import type { Auth0Token } from '@/core/auth/Auth0Token';
import { retryAsyncWithPredicate } from '@/core/time/retryAsync';
import { latestRefreshToken, renewSession } from './getSession';
import { untilUncovered } from './heldSession';
import { waitForRenewal } from './renewalUnderWay';
import { sessionLogger as logger } from './sessionLogger';
import { setSession, setSessionAndUserId } from './setSession';
import type { Session } from './types';

/** Refreshes until the token says what the caller waits for; nothing when it never does. */
export const refreshSessionWithPredicate = refreshUntil(setSession);
export const refreshSessionAndUserIdWithPredicate = refreshUntil(setSessionAndUserId);

type TokenTest = (token: Auth0Token) => boolean;

function refreshUntil(storeAccepted: typeof setSession) {
  return async (session: Session, maxRetryCount = 2, isAccepted: TokenTest) => {
    if (!session.refreshToken) return session;
    try {
      return await retryAsyncWithPredicate(
        () => refreshOnce(session, isAccepted, storeAccepted),
        (refreshed) => !!refreshed && isAccepted(refreshed.token),
        maxRetryCount,
      );
    } catch (error) {
      logger.error('Unable to refresh session', { error });
      return undefined;
    }
  };
}

/** A token that isn't accepted is kept too: the refresh token it came from may be spent. */
async function refreshOnce(
  session: Session,
  isAccepted: TokenTest,
  storeAccepted: typeof setSession,
) {
  await untilUncovered();
  await waitForRenewal();
  const refreshToken = latestRefreshToken(session);
  if (!refreshToken) throw new Error('The customer has left');
  return renewSession({
    refreshToken,
    maxRetryCount: 0,
    store: (token, newRefreshToken) =>
      (isAccepted(token) ? storeAccepted : setSession)(token, newRefreshToken),
  });
}

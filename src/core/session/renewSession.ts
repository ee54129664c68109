import { refreshAuth0Token } from '@/core/auth/refreshAuth0Token';
import { retryAsync } from '@/core/time/retryAsync';
import { dangerouslyGetSessionFromStore } from './dangerouslyGetSessionFromStore';
import { shareRenewal } from './renewalUnderWay';
import { sessionLogger as logger } from './sessionLogger';
import { getSessionVersion } from './sessionVersion';
import { setSession } from './setSession';
import type { Session } from './types';

type Options = {
  refreshToken: string;
  maxRetryCount: number;
  /** Stores the new session. */
  store?: typeof setSession;
};

/** Trades a refresh token for a new session; nothing when the identity provider doesn't give one. */
export const renewSession = (options: Options): Promise<Session | undefined> =>
  shareRenewal(options.refreshToken, async () => {
    try {
      return await renew(options);
    } catch (error) {
      logger.error('Unable to refresh session', { error });
      return undefined;
    }
  });

async function renew({ refreshToken, maxRetryCount, store = setSession }: Options) {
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

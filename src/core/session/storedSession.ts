import { retryAsync } from '@/core/time/retryAsync';
import {
  deleteSecureItem,
  getSecureItem,
  setSecureItem,
} from '@/platform/secureStorage/secureStorage';
import { sessionLogger as logger } from './sessionLogger';
import type { Session } from './types';

const SESSION_KEY = 'vantu_user_session';
const MAX_RETRY_COUNT = 5;

let lastJob: Promise<unknown> = Promise.resolve();

/** One job after the other, so that a slow write can't bring back a session cleared since. */
function inTurn<T>(fn: () => Promise<T>, failureText: string): Promise<T | undefined> {
  const job = lastJob
    .then(() => retryAsync({ fn, maxRetryCount: MAX_RETRY_COUNT }))
    .catch((error) => {
      logger.error(failureText, { error });
      return undefined;
    });
  lastJob = job;
  return job;
}

/** The device's encrypted copy of the session, which outlives the run. Its failures are only logged. */
export const readStoredSession = (): Promise<Session | undefined> =>
  inTurn(async () => {
    const text = await getSecureItem(SESSION_KEY);
    return text ? (JSON.parse(text) as Session) : undefined;
  }, 'Unable to retrieve session from encrypted storage');

export const writeStoredSession = (session: Session) =>
  inTurn(
    () => setSecureItem(SESSION_KEY, JSON.stringify(session)),
    'Unable to set session in encrypted storage',
  );

export const removeStoredSession = () =>
  inTurn(() => deleteSecureItem(SESSION_KEY), 'Unable to clear session from encrypted storage');

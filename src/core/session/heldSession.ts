import { customerLeft } from '@/core/store/customerLeft';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { retryAsync } from '@/core/time/retryAsync';
import {
  deleteSecureItem,
  getSecureItem,
  markSecureItemAsDeleted,
  setSecureItem,
} from '@/platform/secureStorage/secureStorage';
import { sessionLogger as logger } from './sessionLogger';
import type { Session } from './types';

let sessionVersion = 0;

/**
 * Goes up with every new session and every sign-out. Work that began under an earlier version must
 * not put its result in place of what came since.
 */
export const getSessionVersion = () => sessionVersion;

export function nextSessionVersion() {
  sessionVersion += 1;
}

/** The session as held: maybe expired, and absent while the stored one hasn't been read. */
export const dangerouslyGetSessionFromStore = (): Session | undefined =>
  vantuStore.store.getState().session.session;

/** The held session, or after a restart the device's copy, which is held from then on. */
export async function readSession(): Promise<Session | undefined> {
  const held = dangerouslyGetSessionFromStore();
  if (held) {
    logger.debug('Session fetched from store');
    return held;
  }
  restoring ??= restore().finally(() => {
    restoring = undefined;
  });
  await restoring;
  return dangerouslyGetSessionFromStore();
}

let restoring: Promise<void> | undefined;

async function restore() {
  const version = getSessionVersion();
  const stored = await readStoredSession();
  // A sign-in or sign-out since then counts, not what was stored before it.
  if (!stored || version !== getSessionVersion()) return;
  logger.debug('Session fetched from encrypted storage');
  vantuStore.store.dispatch(updateSession(stored));
}

/** Signs the customer out here, whatever state the session or the network is in. */
export async function clearSession(reason?: 'refused'): Promise<void> {
  nextSessionVersion();
  vantuStore.store.dispatch(customerLeft(reason));
  await removeStoredSession();
  logger.info('Session cleared');
}

const SESSION_KEY = 'vantu_user_session';
const MAX_RETRY_COUNT = 5;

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

function removeStoredSession() {
  markSecureItemAsDeleted(SESSION_KEY);
  return inTurn(
    () => deleteSecureItem(SESSION_KEY),
    'Unable to clear session from encrypted storage',
  );
}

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

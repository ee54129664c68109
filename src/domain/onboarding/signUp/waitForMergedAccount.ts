import { hasUserId } from '@/core/session/accessToken';
import { getSession, refreshSession } from '@/core/session/getSession';
import type { Session } from '@/core/session/types';
import { retryAsyncWithPredicate } from '@/core/time/retryAsync';

const MAX_RETRY_COUNT = 20;

/** The session of the account that remains of two; nothing when that takes too long. */
export const waitForMergedAccount = (): Promise<Session | undefined> =>
  retryAsyncWithPredicate(
    refreshHeldSession,
    (session) => session !== undefined && hasUserId(session.token),
    MAX_RETRY_COUNT,
  ).catch(() => undefined);

/** Each time the held one: the tokens between the two accounts may belong to neither. */
async function refreshHeldSession() {
  const session = await getSession();
  if (!session) throw new Error('The customer has left');
  return refreshSession(session, 0);
}

import { retryAsyncWithPredicate } from '@/core/retry/retryAsyncWithPredicate';
import { getSession } from '@/core/session/getSession';
import { hasUserId } from '@/core/session/hasUserId';
import { refreshSession } from '@/core/session/refreshSession';
import type { Session } from '@/core/session/types';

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

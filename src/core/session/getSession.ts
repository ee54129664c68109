import { ONE_MIN_IN_MS } from '@/core/time/timeConstants';
import { readSession } from './readSession';
import { refreshSession } from './refreshSession';
import type { Session } from './types';

/** The current session, refreshed when it is about to expire; nothing when there is none to use. */
export async function getSession(): Promise<Session | undefined> {
  const session = await readSession();
  if (!session?.refreshToken) return session;
  const isAboutToExpire = session.expirationTime - Date.now() < ONE_MIN_IN_MS;
  return isAboutToExpire ? refreshSession(session) : session;
}

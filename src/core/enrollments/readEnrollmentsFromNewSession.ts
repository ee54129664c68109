import { baseLogger } from '@/core/logger/baseLogger';
import { getSession, refreshSession } from '@/core/session/getSession';

const logger = baseLogger.extend('Profile Endpoints');

const NO_SESSION = {
  data: null,
  status: 500,
  statusText: 'Unable to get user enrollments from session token',
};

export async function readEnrollmentsFromNewSession() {
  logger.debug('Fetching session for getUserEnrollments query');
  const session = await getSession();
  if (!session) {
    logger.debug('Failed to get session for getUserEnrollments query');
    return { error: NO_SESSION };
  }
  logger.debug('Refreshing session for getUserEnrollments query');
  const refreshed = await refreshSession(session, 0);
  const enrollments = refreshed?.enrollments ?? null;
  logger.info(`User enrollments obtained via session token: ${Object.keys(enrollments ?? {})}`);
  return { data: enrollments };
}

import type { Enrollments } from '@/core/enrollments/types';
import type { Logger } from '@/core/logger/baseLogger';
import type { Session } from '@/core/session/types';
import type { EnrollmentsTrigger } from './Trigger';

type Options = {
  session: Session;
  triggerGetUserEnrollmentsQuery: EnrollmentsTrigger;
  logger: Pick<Logger, 'debug'>;
  skip?: boolean;
  /** Asks the back end also when the session knows the enrollments. */
  forceFetch?: boolean;
};

export async function getEnrollments({
  session,
  triggerGetUserEnrollmentsQuery,
  logger,
  skip,
  forceFetch,
}: Options): Promise<Enrollments | undefined> {
  if (skip) return undefined;
  if (session.enrollments && !forceFetch) return session.enrollments;
  if (!session.userId) {
    logger.debug('User is unassociated, no enrollments returned');
    return undefined;
  }
  const reply = await triggerGetUserEnrollmentsQuery({ userId: session.userId }).unwrap();
  return reply.enrollments;
}

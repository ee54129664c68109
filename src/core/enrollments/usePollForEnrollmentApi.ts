import { useCallback } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import type { Logger } from '@/core/logger/baseLogger';
import { handlePromisifiedPollingErrors } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { getSession } from '@/core/session/getSession';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import type { EnrollmentKey } from './Enrollments';
import { useGetUserEnrollmentsQuery } from './enrollmentQueries';

type Options = { enrollment: EnrollmentKey; logger: Pick<Logger, 'error'> };

/** As `usePollForEnrollment`, for newcomers, whose session stays the one they began with. */
export function usePollForEnrollmentApi(options: Options): () => Promise<void> {
  const latest = useLatestRef(options);
  const [start] = usePromisifiedPolling({
    query: useGetUserEnrollmentsQuery,
    pollingInterval: ONE_SEC_IN_MS,
    pollingMaxIteration: 120,
  });

  return useCallback(async () => {
    const { enrollment, logger } = latest.current;
    try {
      const userId = (await getSession())?.userId;
      if (!userId) throw new Error('Session has no user id');
      await start({ userId }, ({ enrollments }) => enrollments[enrollment] !== undefined);
    } catch (error) {
      handlePromisifiedPollingErrors({ error, context: `Enrollment: ${enrollment}`, logger });
      throw error;
    }
  }, [start, latest]);
}

import { useCallback } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import type { Logger } from '@/core/logger/baseLogger';
import { handlePromisifiedPollingErrors } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import type { EnrollmentKey } from './Enrollments';
import { useGetUserEnrollmentsViaSessionQuery } from './enrollmentQueries';

type Options = { enrollment: EnrollmentKey; logger: Pick<Logger, 'error'> };

/** Gives a function that waits, for about two minutes at most, until the customer holds a product. */
export function usePollForEnrollment(options: Options): () => Promise<void> {
  const latest = useLatestRef(options);
  const [start] = usePromisifiedPolling({
    query: useGetUserEnrollmentsViaSessionQuery,
    pollingInterval: ONE_SEC_IN_MS,
    pollingMaxIteration: 120,
  });

  return useCallback(async () => {
    const { enrollment, logger } = latest.current;
    try {
      await start(undefined, (enrollments) => enrollments?.[enrollment] !== undefined);
    } catch (error) {
      handlePromisifiedPollingErrors({ error, context: `Enrollment: ${enrollment}`, logger });
      throw error;
    }
  }, [start, latest]);
}

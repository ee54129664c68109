import { useCallback } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import type { Logger } from '@/core/logger/baseLogger';
import { handlePromisifiedPollingErrors } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import type { EnrollmentEntry, EnrollmentKey } from './Enrollments';
import { useGetUserEnrollmentsViaSessionQuery } from './enrollmentQueries';
import { CHECKING, isEnrollmentOn } from './enrollmentRules';

type Options = {
  enrollment: EnrollmentKey;
  logger: Pick<Logger, 'error'>;
};

/**
 * Customers may have closed such an account before: its entry stays, and the new one is there once it is on. Other
 * products may just be hidden, which reads the same.
 */
const CAN_BE_CLOSED: EnrollmentKey[] = [...CHECKING, 'vantu_crypto', 'vantu_invest'];

/**
 * Gives a function that waits, for about two minutes at most, until the customer holds a product. Of one that
 * can be held several times, it takes the ids of the accounts held before, and waits for another.
 */
export function usePollForEnrollment(options: Options): (heldBefore?: string[]) => Promise<void> {
  const latest = useLatestRef(options);
  const [start] = usePromisifiedPolling({
    query: useGetUserEnrollmentsViaSessionQuery,
    pollingInterval: ONE_SEC_IN_MS,
    pollingMaxIteration: 120,
  });

  return useCallback(
    async (heldBefore: string[] = []) => {
      const { enrollment, logger } = latest.current;
      const mustBeOn = CAN_BE_CLOSED.includes(enrollment);
      const isThere = (entry?: EnrollmentEntry) =>
        entry !== undefined &&
        [entry].flat().some(({ id }) => !heldBefore.includes(id)) &&
        (!mustBeOn || isEnrollmentOn(entry));
      try {
        await start(undefined, (enrollments) => isThere(enrollments?.[enrollment]));
      } catch (error) {
        handlePromisifiedPollingErrors({ error, context: `Enrollment: ${enrollment}`, logger });
        throw error;
      }
    },
    [start, latest],
  );
}

import { useEffect, useState } from 'react';
import type { Milestone, MilestoneName } from '@/core/milestones/endpoints';
import { useGetMilestoneByNameQuery } from '@/core/milestones/milestonesApi';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { isAppTooOldFor } from './celebrationFromMilestone';

type Lookup = { milestone?: Milestone };

/** Waits a few seconds for the back end to notice that a milestone was reached. */
export function useCelebrationByNameQuery({ name, skip }: { name: MilestoneName; skip?: boolean }) {
  const userId = useAppSelector(selectUserId);
  const [result, setResult] = useState<Lookup>();
  const [lookUp] = usePromisifiedPolling({
    query: useGetMilestoneByNameQuery,
    pollingInterval: ONE_SEC_IN_MS,
  });

  useEffect(() => {
    if (skip || !userId) return;
    let isOver = false;
    const settle = (lookup: Lookup) => {
      if (!isOver) setResult(lookup);
    };
    lookUp({ name, userId }, ({ milestone }) => milestone !== undefined).then(settle, () =>
      settle({}),
    );
    return () => {
      isOver = true;
      setResult(undefined);
    };
  }, [name, skip, userId, lookUp]);

  const celebration = result?.milestone?.is_celebrated ? undefined : result?.milestone;
  return {
    celebration,
    celebrationStatus: celebration && isAppTooOldFor(celebration) ? 'MIN_APP_VERSION' : undefined,
    /** No celebration will come. */
    isSkipped: Boolean(skip) || (result !== undefined && !celebration),
    isPolling: !skip && result === undefined,
  };
}

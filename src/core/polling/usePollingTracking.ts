import { useCallback, useEffect } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { startTimeTracking, stopTimeTracking } from '@/core/monitoring/timeTrackers';

export type PollingStopReason = 'MANUAL' | 'UNMOUNT' | 'FINISHED' | 'ERROR' | 'MAX_LIMIT';

type Options = { skip: boolean; endpoint?: string; iteration: number };

/** Times a poll while it isn't skipped. */
export function usePollingTracking({ skip, endpoint = '', iteration }: Options) {
  const latestIteration = useLatestRef(iteration);
  const stopTimer = useCallback(
    (reason: PollingStopReason) =>
      stopPollingTimer(endpoint, { iteration: latestIteration.current, reason }),
    [endpoint, latestIteration],
  );

  useEffect(() => {
    if (skip || !endpoint) return;
    startPollingTimer(endpoint);
    return () => stopTimer('FINISHED');
  }, [skip, endpoint, stopTimer]);

  return { stopTimer };
}

/** Gives the caller of a poll what times it. */
export const useSimplePollingTracking = ({
  queryName,
  iteration,
}: {
  queryName: string;
  iteration: number;
}) => ({
  startTimer: () => startPollingTimer(queryName),
  stopTimer: (reason: PollingStopReason) => stopPollingTimer(queryName, { iteration, reason }),
});

const keyOf = (queryName: string) => `Polling - ${queryName}`;

/** Times how long a wait for the back end takes, over all its requests. */
const startPollingTimer = (queryName: string) =>
  startTimeTracking({ key: keyOf(queryName), stopManually: true });

const stopPollingTimer = (
  queryName: string,
  context: { iteration: number; reason: PollingStopReason },
) => stopTimeTracking({ key: keyOf(queryName), context });

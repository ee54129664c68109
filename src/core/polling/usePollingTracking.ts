import { useCallback, useEffect } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { type PollingStopReason, startPollingTimer, stopPollingTimer } from './pollingTimer';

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

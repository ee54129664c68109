import { useEffect, useState } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { baseLogger } from '@/core/logger/baseLogger';
import type { PollingQueryError } from './PollingError';
import { type PollingOptions, usePollingRun } from './usePollingRun';
import { type PollingStopReason, useSimplePollingTracking } from './usePollingTracking';

const logger = baseLogger.extend('Polling');
const LIMIT_ERROR: PollingQueryError = { data: 'Polling limit reached', status: 408 };

type Options<Data, Argument> = Omit<PollingOptions<Data, Argument>, 'continuePollingIfError'> & {
  /** Names the query in the log. */
  queryName: string;
  predicate?: (data: Data) => boolean;
  onSuccess?: (data: Data) => void;
  onError?: (error: PollingQueryError) => void;
  onMaxPollingReached?: (error: PollingQueryError) => void;
  continuePollingOnError?: boolean;
};

/** Polls between `startPolling` and `stopPolling`, and calls back for whatever happens meanwhile. */
export function useSimplePolling<Data, Argument>({
  queryName,
  predicate,
  onSuccess,
  onError,
  onMaxPollingReached,
  continuePollingOnError = false,
  ...options
}: Options<Data, Argument>) {
  const [{ isPolling, run }, setPolling] = useState({ isPolling: false, run: 0 });

  const { currentData, iteration } = usePollingRun({
    ...options,
    poll: isPolling && run,
    continuePollingIfError: continuePollingOnError,
    onFailure(error) {
      onError?.(error);
      if (!continuePollingOnError) stopPolling('ERROR');
    },
    onLimit() {
      onMaxPollingReached?.(LIMIT_ERROR);
      logger.info(`Polling limit reached for ${queryName}`);
      if (!continuePollingOnError) stopPolling('MAX_LIMIT');
    },
  });
  const { startTimer, stopTimer } = useSimplePollingTracking({ queryName, iteration });

  function startPolling() {
    startTimer();
    setPolling((last) => ({ isPolling: true, run: last.run + 1 }));
  }
  function stopPolling(reason: PollingStopReason = 'MANUAL') {
    stopTimer(reason);
    setPolling((last) => ({ ...last, isPolling: false }));
  }

  const latest = useLatestRef({ predicate, onSuccess, stopPolling });
  useEffect(() => {
    const { predicate, onSuccess, stopPolling } = latest.current;
    if (currentData === undefined || !predicate?.(currentData)) return;
    stopPolling('FINISHED');
    onSuccess?.(currentData);
  }, [currentData, latest]);

  useEffect(() => () => latest.current.stopPolling('UNMOUNT'), [latest]);

  return { isPolling, startPolling, stopPolling };
}

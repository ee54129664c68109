import { useEffect, useState } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { type PollingOptions, usePollingRun } from './usePollingRun';
import { usePollingTracking } from './usePollingTracking';

/**
 * Polls a query while `poll` is set. An error or the limit ends it until `poll` changes, unless
 * errors are to be lived with.
 */
export function usePolling<Data, Argument>(
  options: PollingOptions<Data, Argument> & { poll: boolean | number },
) {
  const { skip, ...result } = usePollingRun({
    ...options,
    onFailure: () => stopTimer('ERROR'),
    onLimit: () => stopTimer('MAX_LIMIT'),
  });
  const { endpointName, iteration } = result;
  const { stopTimer } = usePollingTracking({ skip, endpoint: endpointName, iteration });
  return result;
}

type Options<Data, Argument> = PollingOptions<Data, Argument> & {
  predicate: (data?: Data, currentData?: Data) => boolean;
  /** Called again when the data changes while the hook stays finished. */
  onPredicateSatisfied?: (data?: Data, currentData?: Data) => void;
};

/** Polls after `setIsPolling(true)` until the data says that what it waits for is done. */
export function usePollingWithPredicate<Data, Argument>({
  predicate,
  onPredicateSatisfied,
  ...options
}: Options<Data, Argument>) {
  const [isPolling, setIsPolling] = useState(false);
  const [isFinished, setIsFinished] = useState(false);
  const result = usePolling({ ...options, poll: isPolling });
  const { data, currentData, iteration } = result;
  const latest = useLatestRef({ predicate, onPredicateSatisfied, data, currentData });

  // Each new request is the moment to judge what the one before it brought.
  useEffect(() => {
    if (!isPolling || iteration === 0) return;
    const { predicate, data, currentData } = latest.current;
    if (!predicate(data, currentData)) return;
    setIsPolling(false);
    setIsFinished(true);
  }, [isPolling, iteration, latest]);

  useEffect(() => {
    if (isFinished) latest.current.onPredicateSatisfied?.(data, currentData);
  }, [isFinished, data, currentData, latest]);

  return { ...result, isPolling, setIsPolling, setIsFinished };
}

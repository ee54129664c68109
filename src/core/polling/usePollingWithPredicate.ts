import { useEffect, useState } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { usePolling } from './usePolling';
import type { PollingOptions } from './usePollingRun';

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

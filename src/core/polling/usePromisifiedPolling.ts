import { useCallback, useEffect, useRef, useState } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { PollingError } from './PollingError';
import { usePolling } from './usePolling';
import type { PollingOptions } from './usePollingRun';

type Options<Data, Argument> = Omit<PollingOptions<Data, Argument>, 'args'> & {
  /** Resolves with what there is when the limit is reached. */
  maxLimitReachedReturnsLatestData?: boolean;
};

type Wait<Data, Argument> = {
  /** Tells this wait from the one before. */
  number: number;
  argument: Argument;
  predicate: (data: Data) => boolean;
};
type Caller<Data> = { resolve: (data: Data) => void; reject: (error: PollingError) => void };

/**
 * Gives a function, the same for the component's whole life, that polls a query and resolves with
 * the first data the predicate accepts. It rejects with a `PollingError`, also when the wait is
 * started anew or the component goes, so that no caller waits for ever.
 */
export function usePromisifiedPolling<Data, Argument>({
  maxLimitReachedReturnsLatestData = false,
  continuePollingIfError = false,
  ...options
}: Options<Data, Argument>) {
  const [wait, setWait] = useState<Wait<Data, Argument>>();
  const lastWait = useRef<Wait<Data, Argument>>(undefined);
  const caller = useRef<Caller<Data>>(undefined);
  const isGone = useRef(false);

  const start = useCallback((argument?: Argument, predicate?: (data: Data) => boolean) => {
    caller.current?.reject(new PollingError('UNINITIALIZED'));
    lastWait.current = {
      number: (lastWait.current?.number ?? 0) + 1,
      argument: argument ?? ({} as Argument),
      predicate: predicate ?? lastWait.current?.predicate ?? (() => true),
    };
    setWait(lastWait.current);
    return new Promise<Data>((resolve, reject) => {
      if (isGone.current) reject(new PollingError('UNINITIALIZED'));
      else caller.current = { resolve, reject };
    });
  }, []);

  const { currentData, error, hasReachedPollingMax, iteration } = usePolling({
    ...options,
    continuePollingIfError,
    args: wait?.argument,
    poll: wait?.number ?? false,
  });

  const latest = useLatestRef({ wait, currentData, error, maxLimitReachedReturnsLatestData });

  const settle = useCallback((answer: (caller: Caller<Data>) => void) => {
    const answered = caller.current;
    caller.current = undefined;
    setWait(undefined);
    if (answered) answer(answered);
  }, []);

  // Each new request is the moment to judge what the one before it brought.
  useEffect(() => {
    const { wait, currentData } = latest.current;
    if (iteration === 0 || currentData === undefined || !wait?.predicate(currentData)) return;
    settle(({ resolve }) => resolve(currentData));
  }, [iteration, latest, settle]);

  useEffect(() => {
    if (!hasReachedPollingMax) return;
    const { currentData, error, maxLimitReachedReturnsLatestData } = latest.current;
    settle(({ resolve, reject }) => {
      if (maxLimitReachedReturnsLatestData && currentData !== undefined) resolve(currentData);
      else reject(new PollingError('REACHED_MAX_ITERATION', error));
    });
  }, [hasReachedPollingMax, latest, settle]);

  useEffect(() => {
    if (!error || continuePollingIfError) return;
    settle(({ reject }) => reject(new PollingError('API_ERROR', error)));
  }, [error, continuePollingIfError, settle]);

  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      caller.current?.reject(new PollingError('UNINITIALIZED'));
    };
  }, []);

  return [start, { isPolling: wait !== undefined, hasReachedPollingMax, error }] as const;
}

import type { TypedUseQuery } from '@reduxjs/toolkit/query/react';
import { useCallback, useEffect, useState } from 'react';
import type { ApiBaseQuery } from '@/core/api/baseQuery/baseQueryWithErrorHandling';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import type { PollingQueryError } from './PollingError';

/** The generated query hook of an in-house endpoint. */
type PollableQuery<Data, Argument> = TypedUseQuery<Data, Argument, ApiBaseQuery>;

const LIMIT_ERROR: PollingQueryError = { data: 'Polling limit reached', status: 500 };

export type PollingOptions<Data, Argument> = {
  /** The generated query hook of an endpoint. */
  query: PollableQuery<Data, Argument>;
  args?: Argument;
  /** Milliseconds. */
  pollingInterval?: number;
  /** How many requests may start. */
  pollingMaxIteration?: number;
  continuePollingIfError?: boolean;
};

type RunOptions = {
  /** Whoever starts anew without a pause gives another number each time. */
  poll: boolean | number;
  onFailure: (error: PollingQueryError) => void;
  onLimit: () => void;
};

type Run = {
  poll: boolean | number;
  /** Milliseconds since the epoch. */
  startedAt: number;
  /** Requests started. */
  iteration: number;
  heldError?: PollingQueryError;
};

const startRun = (poll: boolean | number): Run => ({ poll, startedAt: Date.now(), iteration: 0 });

/** Runs a query again and again while `poll` is set, until a request fails or the limit is reached. */
export function usePollingRun<Data, Argument>({
  poll,
  query: useQuery,
  args,
  pollingInterval = HALF_SEC_IN_MS,
  pollingMaxIteration = 5,
  continuePollingIfError = false,
  onFailure,
  onLimit,
}: PollingOptions<Data, Argument> & RunOptions) {
  // The compiler can't follow a hook that comes as an option.
  'use no memo';
  const latest = useLatestRef({ onFailure, onLimit });
  const [run, setRun] = useState(() => startRun(poll));
  if (run.poll !== poll) setRun(startRun(poll));
  const { startedAt, iteration, heldError } = run;

  const skip = !poll || (heldError !== undefined && !continuePollingIfError);
  const result = useQuery(args as Argument, { pollingInterval, skip });
  const { error, isFetching, startedTimeStamp = 0 } = result;

  // A quick reply comes before a render could show its request in flight, so starts are counted.
  useEffect(() => {
    if (startedTimeStamp < startedAt) return;
    setRun((held) => ({ ...held, iteration: held.iteration + 1 }));
  }, [startedTimeStamp, startedAt]);

  const hold = useCallback(
    (heldError: PollingQueryError) =>
      setRun((held) => ({
        ...held,
        heldError,
        iteration: continuePollingIfError ? held.iteration : 0,
      })),
    [continuePollingIfError],
  );

  useEffect(() => {
    // The cache may still tell of a failure before this run, or before the request in flight.
    if (!error || isFetching || startedTimeStamp < startedAt) return;
    latest.current.onFailure(error);
    hold(error);
  }, [error, isFetching, startedTimeStamp, startedAt, hold, latest]);

  const hasReachedPollingMax = iteration === pollingMaxIteration;
  useEffect(() => {
    if (!hasReachedPollingMax) return;
    latest.current.onLimit();
    hold(LIMIT_ERROR);
  }, [hasReachedPollingMax, hold, latest]);

  return { ...result, error: heldError, hasReachedPollingMax, iteration, skip };
}

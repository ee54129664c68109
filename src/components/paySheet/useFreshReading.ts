import { useState } from 'react';

interface Query {
  isFetching: boolean;
  isError: boolean;
  isUninitialized: boolean;
  fulfilledTimeStamp?: number;
  refetch: () => unknown;
}

/** How far it is known what is owed now. */
export interface Reading {
  isLoading: boolean;
  hasFailed: boolean;
  retry: () => void;
}

/**
 * Whether all of it was read since the customer came to pay: what was true before may have been paid
 * since, here or on another device. The queries must refetch when they are mounted.
 */
export function useFreshReading(queries: Query[]): Reading {
  const [openedAt] = useState(Date.now);
  const isOld = ({ isError, isUninitialized, fulfilledTimeStamp = 0 }: Query) =>
    !isError && !isUninitialized && fulfilledTimeStamp < openedAt;
  const isLoading = queries.some((query) => query.isFetching || isOld(query));
  // One that isn't sent lacks what it would ask for.
  const failed = queries.filter(({ isError, isUninitialized }) => isError || isUninitialized);
  return {
    isLoading,
    hasFailed: !isLoading && failed.length > 0,
    retry: () => {
      for (const query of failed) if (!query.isUninitialized) query.refetch();
    },
  };
}

/** What the queries of a reading are mounted with. */
export const ANEW = { refetchOnMountOrArgChange: true };

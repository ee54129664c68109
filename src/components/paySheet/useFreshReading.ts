import { useState } from 'react';

interface Query {
  isError: boolean;
  isUninitialized: boolean;
  fulfilledTimeStamp?: number;
}

/** How far it is known what is owed now. */
export interface Reading {
  isLoading: boolean;
  hasFailed: boolean;
}

/**
 * Whether all of it was read since the customer came to pay: what was true before may have been paid
 * since, here or on another device. The queries must refetch when they are mounted. Once read, it stays
 * known while it is read again: a button that went out of service just then would lose the press on it.
 */
export function useFreshReading(queries: Query[]): Reading {
  const [openedAt] = useState(Date.now);
  const unknown = queries.filter(({ fulfilledTimeStamp = 0 }) => fulfilledTimeStamp < openedAt);
  // One that isn't sent lacks what it would ask for.
  const failed = unknown.filter(({ isError, isUninitialized }) => isError || isUninitialized);
  const isLoading = unknown.length > failed.length;
  return {
    isLoading,
    hasFailed: !isLoading && failed.length > 0,
  };
}

/** What the queries of a reading are mounted with. */
export const ANEW = { refetchOnMountOrArgChange: true };

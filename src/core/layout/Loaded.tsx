import type { ReactNode } from 'react';
import type { Reading } from '@/core/api/reading';
import { LoadFailedCard } from './LoadFailedCard';

export interface LoadedProps<Data> {
  query: Reading<Data>;
  skeleton: ReactNode;
  failedTitle: string;
  failedTestID: string;
  /** Begins anew beside the reads that have failed. What is missing then counts as late, not as gone. */
  onRetry?: () => unknown;
  children: (data: Data) => ReactNode;
}

/** Draws what a query has brought; until then its skeleton, or why there is nothing. */
export function Loaded<Data>(props: LoadedProps<Data>) {
  const { query, skeleton, failedTitle, failedTestID, onRetry, children } = props;
  if (query.currentData !== undefined) return children(query.currentData);
  if (query.isFetching) return skeleton;
  // Trying again doesn't help where there is nothing to ask for.
  const error = query.isUninitialized ? { status: 404 } : query.error;
  return (
    <LoadFailedCard
      title={failedTitle}
      error={onRetry ? undefined : error}
      onRetry={onRetry}
      testID={failedTestID}
    />
  );
}

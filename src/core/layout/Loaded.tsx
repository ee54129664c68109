import type { ReactNode } from 'react';
import { isNotFound } from '@/core/api/apiErrorPredicates';
import type { Reading } from '@/core/api/reading';
import { LoadFailedCard } from './LoadFailedCard';

export interface LoadedProps<Data> {
  query: Reading<Data>;
  skeleton: ReactNode;
  failedTitle: string;
  failedTestID: string;
  /**
   * For one record of many, to which an old link may lead. Elsewhere what isn't found is late: a new account can be
   * held some seconds before it can be read.
   */
  mayBeGone?: boolean;
  /** Begins anew beside the reads that have failed. What is missing then counts as late, not as gone. */
  onRetry?: () => unknown;
  children: (data: Data) => ReactNode;
}

/** Draws what a query has brought; until then its skeleton, or why there is nothing. */
export function Loaded<Data>(props: LoadedProps<Data>) {
  const { query, skeleton, failedTitle, failedTestID, mayBeGone, onRetry, children } = props;
  if (query.currentData !== undefined) return children(query.currentData);
  if (query.isFetching) return skeleton;
  // Trying again doesn't help where there is nothing to ask for.
  const isGone = query.isUninitialized || (mayBeGone && isNotFound(query.error));
  return (
    <LoadFailedCard
      title={failedTitle}
      error={isGone && !onRetry ? { status: 404 } : undefined}
      onRetry={onRetry}
      testID={failedTestID}
    />
  );
}

import { useEffect, useState } from 'react';
import { ONE_SEC_IN_MS } from '../../utils/timing';
import type { EndlessListProps } from './endlessListProps';

const PAUSE_MS = 2 * ONE_SEC_IN_MS;

type Paging = Pick<EndlessListProps<never>, 'onEndReached' | 'isFetching' | 'error'>;

/** What the list does at its end: it asks for a page once, and after a pause at the earliest again. */
export function useNextPage({ onEndReached, isFetching, error }: Paging) {
  const [isPausing, setIsPausing] = useState(false);

  useEffect(() => {
    if (!isPausing) return;
    const timer = setTimeout(() => setIsPausing(false), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isPausing]);

  if (!onEndReached || isPausing || isFetching || error) return undefined;
  return () => {
    setIsPausing(true);
    onEndReached();
  };
}

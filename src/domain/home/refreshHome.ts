import { useEffect } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';

type Refetch = () => unknown;

const refetches = new Set<Refetch>();

/** What a pull on the home screen refreshes: whatever its parts show by now. */
export const refreshHome = () => Promise.all([...refetches].map((refetch) => refetch()));

/** Adds the data of a part, as long as that is on the screen. */
export function useRefreshWithHome(refetch: Refetch) {
  const latest = useLatestRef(refetch);
  useEffect(() => {
    const run = () => latest.current();
    refetches.add(run);
    return () => void refetches.delete(run);
  }, [latest]);
}

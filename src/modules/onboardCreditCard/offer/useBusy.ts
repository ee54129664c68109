import { useState } from 'react';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { useTellFailure } from './useTellFailure';

/** Runs what a page's buttons do, one at a time, and says when it failed. */
export function useBusy(step: Parameters<typeof useTellFailure>[0]) {
  const [isBusy, setIsBusy] = useState(false);
  const tellFailure = useTellFailure(step);
  const runAlone = useOneAtATime();
  useLoader({ isLoading: isBusy, variant: 'transparent', skipDelay: true });
  const run = (task: () => unknown) =>
    runAlone(async () => {
      setIsBusy(true);
      try {
        await task();
      } catch (error) {
        tellFailure(error);
      }
      setIsBusy(false);
    });
  return { isBusy, run };
}

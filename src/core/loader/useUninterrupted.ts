import { useState } from 'react';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useHoldPage } from './useHoldPage';
import { type LoaderOptions, useLoader } from './useLoader';

/**
 * For what can't be taken back once it is sent. Gives a function that runs a task, one at a time, and tells
 * whether one is under way; until it has ended, nobody is led off the page. Without a loader the page itself
 * shows that it works, by the dots on its button.
 */
export function useUninterrupted(loader?: LoaderOptions) {
  const [isBusy, setIsBusy] = useState(false);
  const runOneAtATime = useOneAtATime();
  useHoldPage(isBusy);
  useLoader({ ...loader, isLoading: isBusy && loader !== undefined });
  const run = (task: () => unknown) =>
    runOneAtATime(async () => {
      setIsBusy(true);
      try {
        await task();
      } finally {
        setIsBusy(false);
      }
    });
  return { run, isBusy };
}

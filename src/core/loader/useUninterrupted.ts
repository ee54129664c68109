import { useState } from 'react';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { type LoaderOptions, useLoader } from './useLoader';

/** The page itself shows that it works, by the dots on its button. */
const UNSEEN: LoaderOptions = { variant: 'transparent', skipDelay: true };

/**
 * For what can't be taken back once it is sent. Gives a function that runs a task, one at a time, and tells
 * whether one is under way; until it has ended, nothing on the page can be pressed, and Back doesn't leave it.
 */
export function useUninterrupted(loader = UNSEEN) {
  const [isBusy, setIsBusy] = useState(false);
  const runOneAtATime = useOneAtATime();
  useLoader({ ...loader, isLoading: isBusy });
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

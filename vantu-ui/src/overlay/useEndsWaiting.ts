import { useEffect } from 'react';
import { useIsScreenFocused } from '../hooks/useIsScreenFocused';

let shown = 0;

/** For a page or dialog to be read: a loader that nobody asks for any more doesn't stay over it. */
export function useEndsWaiting(): void {
  const isShown = useIsScreenFocused();
  // A new page's own loader is asked for in the same breath.
  useEffect(() => {
    if (!isShown) return;
    shown += 1;
    return () => {
      shown -= 1;
    };
  }, [isShown]);
}

export const isWaitingOver = (): boolean => shown > 0;

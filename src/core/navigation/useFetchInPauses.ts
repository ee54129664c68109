import { useEffect, useEffectEvent } from 'react';
import { useHasComeToRest } from '@/core/hooks/useHasComeToRest';

type LaterScreen = { preload: () => Promise<void> };

let last = Promise.resolve();

/**
 * Has what the customer may open next at hand. It's fetched one after the other, in the order of asking, once
 * the app has come to rest and isn't `busy` with what they look at.
 */
export function useFetchInPauses(busy: boolean, screens: LaterScreen[]) {
  const isAtRest = useHasComeToRest({ busy });
  // Who gets a product meanwhile has its screens fetched when they open it.
  const fetchAll = useEffectEvent(() => {
    for (const screen of screens) last = last.then(screen.preload);
  });
  useEffect(() => {
    if (isAtRest) fetchAll();
  }, [isAtRest]);
}

import { useEffect, useEffectEvent, useState } from 'react';
import { useHasComeToRest } from '@/core/hooks/useHasComeToRest';

type LaterScreen = { preload: () => Promise<void> };

let last = Promise.resolve();

/**
 * Has what the customer may open next at hand. It's fetched one after the other, in the order of asking, once
 * the app has come to rest and isn't `busy` with what they look at. Tells when nothing more is to be expected.
 */
export function useFetchInPauses(busy: boolean, screens: LaterScreen[]): boolean {
  const isAtRest = useHasComeToRest({ busy });
  const [isDone, setIsDone] = useState(false);
  // Who gets a product meanwhile has its screens fetched when they open it.
  const fetchAll = useEffectEvent(() => {
    for (const screen of screens) last = last.then(screen.preload);
    void last.then(() => setIsDone(true));
  });
  useEffect(() => {
    if (isAtRest) fetchAll();
  }, [isAtRest]);
  return isDone;
}

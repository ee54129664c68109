import { startTransition, useEffect, useState } from 'react';
import { TWO_SEC_IN_MS } from '@/core/time/timeConstants';

/**
 * False until what a page begins with has been drawn, or takes too long to load. What comes then is drawn in
 * pieces, between which the customer can use the page.
 */
export function useIsTurnOfTheRest({ isFirstAwaited = false } = {}): boolean {
  const [isTheirTurn, setIsTheirTurn] = useState(false);
  useEffect(() => {
    const begin = () => startTransition(() => setIsTheirTurn(true));
    const timer = setTimeout(begin, isFirstAwaited ? TWO_SEC_IN_MS : 0);
    return () => clearTimeout(timer);
  }, [isFirstAwaited]);
  return isTheirTurn;
}

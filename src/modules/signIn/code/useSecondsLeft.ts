import { useEffect, useState } from 'react';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';

/** Whole seconds until a moment, counted down while `isCounting`; 0 once it has passed. */
export function useSecondsLeft(until: number, isCounting: boolean): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (!isCounting) return;
    const look = () => setNow(Date.now());
    look();
    const timer = setInterval(look, ONE_SEC_IN_MS);
    return () => clearInterval(timer);
  }, [isCounting]);
  return Math.max(0, Math.floor((until - now) / ONE_SEC_IN_MS));
}

import { useEffect, useState } from 'react';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';

/**
 * The milliseconds that are left until then, second by second, and no fewer than none. Of an end that is no date
 * nobody knows, and it is not a number.
 */
export function useTimeLeft(end: Date): number {
  const endTime = end.getTime();
  const [now, setNow] = useState(Date.now);
  const [countedTo, setCountedTo] = useState(endTime);
  // The last look may lie long back, from when the time before was over.
  if (!Object.is(countedTo, endTime)) {
    setCountedTo(endTime);
    setNow(Date.now());
  }
  const left = Math.max(0, endTime - now);
  const isCounting = left > 0;
  useEffect(() => {
    if (!isCounting) return undefined;
    const timer = setInterval(() => setNow(Date.now()), ONE_SEC_IN_MS);
    return () => clearInterval(timer);
  }, [isCounting]);
  return left;
}

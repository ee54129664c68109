import { useEffect, useState } from 'react';
import { getTrueTime } from '@/core/time/backEndTime';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';

/**
 * The milliseconds that are left until then, second by second, and no fewer than none. Of an end that is no date
 * nobody knows, and it is not a number. What began on the phone is counted by the phone's own `clock`.
 */
export function useTimeLeft(end: Date, clock = getTrueTime): number {
  const endTime = end.getTime();
  const [now, setNow] = useState(clock);
  const [countedTo, setCountedTo] = useState(endTime);
  // The last look may lie long back, from when the time before was over.
  if (!Object.is(countedTo, endTime)) {
    setCountedTo(endTime);
    setNow(clock());
  }
  const left = Math.max(0, endTime - now);
  const isCounting = left > 0;
  useEffect(() => {
    if (!isCounting) return undefined;
    // Each reply tells the time anew, to the second, and none may set the count back.
    const timer = setInterval(() => setNow((last) => Math.max(last, clock())), ONE_SEC_IN_MS);
    return () => clearInterval(timer);
  }, [isCounting, clock]);
  return left;
}

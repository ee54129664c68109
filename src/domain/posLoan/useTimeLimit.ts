import { useEffect, useEffectEvent } from 'react';
import { THIRTY_MIN_IN_MS } from '@/core/time/timeConstants';

/** Ends an application that takes its applicant too long. The time begins anew with another `flow`. */
export function useTimeLimit(flow: string | undefined, end: () => void) {
  const endNow = useEffectEvent(end);
  useEffect(() => {
    if (!flow) return;
    const timer = setTimeout(() => endNow(), THIRTY_MIN_IN_MS);
    return () => clearTimeout(timer);
  }, [flow]);
}

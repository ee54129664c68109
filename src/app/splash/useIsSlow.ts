import { useEffect, useState } from 'react';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';

/** True once something has been loading for long enough that the customer should be told. */
export function useIsSlow(isLoading: boolean): boolean {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setIsSlow(true), HALF_SEC_IN_MS);
    return () => {
      clearTimeout(timer);
      setIsSlow(false);
    };
  }, [isLoading]);
  return isSlow;
}

import { useEffect, useState } from 'react';
import { TWO_SEC_IN_MS } from '@/core/time/timeConstants';

/**
 * False until the app has drawn and moved what was pending when it started. Waiting for the network
 * looks like rest, so whoever is to come after a reply says that it is still `busy`.
 */
export function useHasComeToRest({ busy = false } = {}): boolean {
  const [hasComeToRest, setHasComeToRest] = useState(false);
  useEffect(() => {
    if (busy) return;
    const rest = () => setHasComeToRest(true);
    // Safari has no idle callbacks.
    if (!globalThis.requestIdleCallback) {
      const timer = setTimeout(rest);
      return () => clearTimeout(timer);
    }
    const handle = requestIdleCallback(rest, { timeout: TWO_SEC_IN_MS });
    return () => cancelIdleCallback(handle);
  }, [busy]);
  return hasComeToRest;
}

import { useEffect, useRef } from 'react';
import { DEBOUNCE_MS } from 'vantu-ui/theme/pincodeConstants';
import { useLatestRef } from '@/core/hooks/useLatestRef';

/** Tells the owner of a code about each change a moment after it was typed, in order. */
export function useDelayedReport(onChangeText: (text: string) => void) {
  const latestOnChange = useLatestRef(onChangeText);
  const pending = useRef(new Set<ReturnType<typeof setTimeout>>());
  const cancelReports = () => {
    pending.current.forEach(clearTimeout);
    pending.current.clear();
  };
  useEffect(() => {
    const timers = pending.current;
    return () => timers.forEach(clearTimeout);
  }, []);

  const reportLater = (text: string) => {
    const timer = setTimeout(() => {
      pending.current.delete(timer);
      latestOnChange.current(text);
    }, DEBOUNCE_MS);
    pending.current.add(timer);
  };
  /** A change that is still waiting would bring back what this one took away. */
  const reportNow = (text: string) => {
    cancelReports();
    latestOnChange.current(text);
  };
  return { reportLater, reportNow, cancelReports };
}

import { createContext, useEffect, useState } from 'react';
import { TWO_SEC_IN_MS } from '@/core/time/timeConstants';

/** Tells the page that the tasks have their height, be it none. */
export const OnTasksKnownContext = createContext(() => {});

/** Whether the tasks are known, and whether the page has given up waiting for them. */
export function useTasksArrival() {
  const [areKnown, setAreKnown] = useState(false);
  const [areLate, setAreLate] = useState(false);
  useEffect(() => {
    if (areKnown) return;
    const timer = setTimeout(() => setAreLate(true), TWO_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, [areKnown]);
  return { areKnown, areLate, onKnown: () => setAreKnown(true) };
}

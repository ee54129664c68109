import { useEffect, useState } from 'react';

/** A copy of the value that follows once the value has rested for the delay. */
export function useDebounceState<T>(
  value: T,
  { msDelay, skip = false }: { msDelay: number; skip?: boolean },
): T {
  const [held, setHeld] = useState(value);
  useEffect(() => {
    if (skip) return;
    const timer = setTimeout(() => setHeld(() => value), msDelay);
    return () => clearTimeout(timer);
  }, [value, msDelay, skip]);
  return held;
}

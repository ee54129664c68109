import { useEffect, useState } from 'react';

/** True while something is visible, and after that for as long as it takes to leave. */
export function useStaysForExit(visible: boolean, exitMs: number): boolean {
  const [isPresent, setIsPresent] = useState(visible);
  useEffect(() => {
    if (visible) {
      setIsPresent(true);
      return;
    }
    const timer = setTimeout(() => setIsPresent(false), exitMs);
    return () => clearTimeout(timer);
  }, [visible, exitMs]);
  return visible || isPresent;
}

import { useEffect, useState } from 'react';
import { DEBOUNCE_MS } from '../theme/pincode';

/** On and off in turn, each for the interval. */
export function useBlink(intervalMs = DEBOUNCE_MS): boolean {
  const [isOn, setOn] = useState(true);
  useEffect(() => {
    const timer = setInterval(() => setOn((current) => !current), intervalMs);
    return () => clearInterval(timer);
  }, [intervalMs]);
  return isOn;
}

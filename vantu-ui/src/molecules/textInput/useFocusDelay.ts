import { type RefObject, useEffect } from 'react';
import { INPUT_FOCUS_DELAY_MS } from './inputTiming';

/** Focuses an input once the screen around it has settled: after the time given, or the usual one. */
export function useFocusDelay(
  input: RefObject<{ focus: () => void } | null>,
  delay?: boolean | number,
) {
  useEffect(() => {
    if (!delay) return;
    const wait = delay === true ? INPUT_FOCUS_DELAY_MS : delay;
    const timer = setTimeout(() => input.current?.focus(), wait);
    return () => clearTimeout(timer);
  }, [input, delay]);
}

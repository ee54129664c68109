import { useEffect, useState } from 'react';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useLatestRef } from './useLatestRef';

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

type DebouncedCall<Input, Output> = {
  input: Input;
  callback: (input: Input) => Promise<Output>;
  skip?: boolean;
  debounceMs?: number;
};

/** What the callback gives for the input, asked once the input has rested; nothing if it fails. */
export function useDebouncedInputOutput<Input, Output>({
  input,
  callback,
  skip = false,
  debounceMs = ONE_SEC_IN_MS,
}: DebouncedCall<Input, Output>): Output | undefined {
  const [output, setOutput] = useState<Output>();
  const latestCallback = useLatestRef(callback);

  useEffect(() => {
    if (skip) {
      setOutput(undefined);
      return;
    }
    // An answer for an earlier input may come late, and must not replace that for the present one.
    let isLatest = true;
    const timer = setTimeout(async () => {
      const answer = await latestCallback.current(input).catch(() => undefined);
      if (isLatest) setOutput(() => answer);
    }, debounceMs);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [input, debounceMs, skip, latestCallback]);

  return output;
}

import { useEffect, useRef } from 'react';

/** Calls the callback of the last render when the component goes, unless that render skipped it. */
export function useOnUnmount(callback: () => void, { skip }: { skip: boolean }) {
  const latest = useRef<() => void>(undefined);
  useEffect(() => {
    latest.current = skip ? undefined : callback;
  }, [callback, skip]);
  useEffect(() => () => latest.current?.(), []);
}

import { useRef } from 'react';

/** Runs a task unless one is under way, so that a second press does nothing. */
export function useOneAtATime() {
  const isRunning = useRef(false);
  return (task: () => unknown) => {
    if (isRunning.current) return;
    isRunning.current = true;
    void Promise.resolve(task()).finally(() => {
      isRunning.current = false;
    });
  };
}

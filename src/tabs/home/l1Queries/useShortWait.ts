import { useEffect, useState } from 'react';

const PATIENCE_MS = 500;

/** Whether to wait for what would push the page down when it comes later; never for long. */
export function useShortWait(isWaiting: boolean): boolean {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsOver(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return isWaiting && !isOver;
}

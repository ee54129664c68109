import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';

interface Options {
  /** Milliseconds since the epoch. */
  startedAt: number;
  waitMs: number;
  setCountDownRemaining: (ms: number) => void;
}

/** Tells each second how long is left to wait, below 0 once it's over. Gives what stops it. */
export function debounce({ startedAt, waitMs, setCountDownRemaining }: Options): () => void {
  const ticker = setInterval(() => {
    const secondsLeft = Math.floor((startedAt + waitMs - Date.now()) / ONE_SEC_IN_MS);
    setCountDownRemaining(Math.max(-1, secondsLeft * ONE_SEC_IN_MS));
  }, ONE_SEC_IN_MS);
  return () => clearInterval(ticker);
}

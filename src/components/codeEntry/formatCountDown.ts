import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';

/** "1:05" for 65 seconds, of which a part counts as a whole one. */
export function formatCountDown(ms: number): string {
  const seconds = Math.ceil(ms / ONE_SEC_IN_MS);
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}

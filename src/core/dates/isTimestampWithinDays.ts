import { DAY_IN_MS } from '@/core/time/timeConstants';

/** Whether a stored time, in milliseconds, is at most so many days ago. */
export function isTimestampWithinDays(
  timestamp: string | number | null | undefined,
  days: number,
): boolean {
  if (timestamp === null || timestamp === undefined) return false;
  const age = Date.now() - Number(timestamp);
  return age >= 0 && age <= days * DAY_IN_MS;
}

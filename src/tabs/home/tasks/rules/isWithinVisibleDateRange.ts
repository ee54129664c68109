import { DAY_IN_MS } from '@/core/time/timeConstants';

type Cycle = { firstSeenIsoString?: string; daysOn?: number; daysOff?: number };

/** A task that never gets done shows for some days and rests for some, in turns. */
export function isWithinVisibleDateRange({ firstSeenIsoString, daysOn, daysOff }: Cycle): boolean {
  if (!firstSeenIsoString || daysOn === undefined || daysOff === undefined) return false;
  const days = Math.floor((Date.now() - Date.parse(firstSeenIsoString)) / DAY_IN_MS);
  return days >= 0 && days % (daysOn + daysOff) < daysOn;
}

import { WEEK_IN_MS } from '@/core/time/timeConstants';

const HOME = 'home';

/** Once a week at most; the first reminder never comes from the home screen. */
export function mayRemindOfNearestOffer(screen: string, lastReminder?: string): boolean {
  const last = lastReminder ? Date.parse(lastReminder) : Number.NaN;
  return Number.isNaN(last) ? screen !== HOME : Date.now() - last >= WEEK_IN_MS;
}

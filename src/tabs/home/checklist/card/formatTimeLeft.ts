import { templateTs1 } from '@/core/strings/templateTs1';
import { DAY_IN_MS, ONE_MIN_IN_MS, ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import '@/domain/activationChecklist/strings';

const HOUR_IN_MS = 60 * ONE_MIN_IN_MS;

/** To the minute while there are days left, then to the second. */
export function formatTimeLeft(ms: number): string {
  const left = Math.max(ms, 0);
  const parts = {
    days: Math.floor(left / DAY_IN_MS),
    hours: Math.floor((left % DAY_IN_MS) / HOUR_IN_MS),
    minutes: Math.floor((left % HOUR_IN_MS) / ONE_MIN_IN_MS),
    seconds: Math.floor((left % ONE_MIN_IN_MS) / ONE_SEC_IN_MS),
  };
  return parts.days > 0
    ? templateTs1('activationChecklistDaysLeft', parts)
    : templateTs1('activationChecklistHoursLeft', parts);
}

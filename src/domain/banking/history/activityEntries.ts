import { currentDate, getStartOfDayInLocale } from '@/core/dates/dateArithmetic';
import type { ActivityReply } from './cashFlowTypes';

/** Whole cents, so that sums stay exact. */
export const toCents = (dollars: number) => Math.round(dollars * 100);

/** What happened so far, each entry at the start of its day on this device. */
export function activityEntries(reply?: ActivityReply) {
  const now = currentDate();
  return (reply?.activity ?? [])
    .map((entry) => ({
      day: getStartOfDayInLocale(entry.date),
      inflow: toCents(entry.balance_inflow),
      outflow: toCents(entry.balance_outflow),
    }))
    .filter(({ day }) => day <= now);
}

import { addDays } from 'date-fns/addDays';
import { getMonthDayShortenedFromDateV2 } from '@/core/dates/formatDate';
import { readDate } from '@/core/dates/readDate';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import type {
  WirelessPayment,
  WirelessPlan,
  WirelessSubscription,
} from '@/domain/wireless/endpoints';

/** Also where the clocks change in between. */
export const countDays = (start: string, end: string): number =>
  Math.round((Date.parse(end) - Date.parse(start)) / DAY_IN_MS);

const DAYS_IN_UNIT: Record<string, number> = { month: 30, week: 7 };

/** For what time a payment pays, or "N/A". Older payments don't say so themselves. */
export function calculatePlanPeriod(
  payment: Partial<WirelessPayment>,
  subscription?: WirelessSubscription,
  plan?: WirelessPlan,
): string {
  const { period_start, period_end, created_at } = payment;
  if (period_start && period_end) return join(period_start, period_end);
  const { start, end } = subscription?.current_period ?? {};
  const { value = 0, unit = '' } = plan?.validity ?? {};
  const days = start && end ? countDays(start, end) : value * (DAYS_IN_UNIT[unit] ?? 1);
  const isKnown = (start && end) || (value && unit);
  return created_at && isKnown ? join(created_at, addDays(readDate(created_at), days)) : 'N/A';
}

const join = (from: string, to: string | Date) =>
  `${getMonthDayShortenedFromDateV2(from)} - ${getMonthDayShortenedFromDateV2(to)}`;

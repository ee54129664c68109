import { getLastDayOfMonth, isSameYearMonthDay } from '@/core/dates/dateArithmetic';
import { getDayOfWeek, getOrdinalSuffix } from '@/core/dates/formatDate';
import { toDateInLocalTimezone } from '@/core/dates/readDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { InvestRecurringFrequency } from './endpoints';
import './strings';

/** How often shares can be bought, in the order in which it is offered. */
export const INVEST_RECURRING_ORDER_FREQUENCIES: Record<InvestRecurringFrequency, string> = {
  MONTHLY: templateTs1('investRecurringFrequencyMonthly'),
  BI_WEEKLY: templateTs1('investRecurringFrequencyBiweekly'),
  WEEKLY: templateTs1('investRecurringFrequencyWeekly'),
  DAILY: templateTs1('investRecurringFrequencyDaily'),
};

interface Schedule {
  frequency: InvestRecurringFrequency;
  /** The day of the first buy: today, or when the exchange opens again. */
  firstDay: Date | string;
}

/** On which days a recurring buy is made. */
export function getRecurringOrderDay({ frequency, firstDay }: Schedule): string {
  const day = toDateInLocalTimezone(firstDay);
  switch (frequency) {
    case 'DAILY':
      return templateTs1('investRecurringDayDaily');
    case 'WEEKLY':
    case 'BI_WEEKLY':
      return templateTs1('investRecurringWeekDay', { weekDay: getDayOfWeek(day) });
    case 'MONTHLY':
      return isSameYearMonthDay(day, getLastDayOfMonth(day))
        ? templateTs1('investRecurringMonthLastDay')
        : templateTs1('investRecurringMonthDay', {
            formattedDate: `${day.getDate()}${getOrdinalSuffix(day)}`,
          });
  }
}

import { templateTs1 } from '@/core/strings/templateTs1';
import { addToDate, currentDate, isSameYearMonthDay } from './dateArithmetic';
import type { DateInput } from './readDate';

/** "Today" or "Tomorrow"; any other day is written as its date. */
export function nameNearDay(day: DateInput): string | undefined {
  const today = currentDate();
  if (isSameYearMonthDay(day, today)) return templateTs1('today');
  const tomorrow = addToDate(today, { days: 1 });
  return isSameYearMonthDay(day, tomorrow) ? templateTs1('tomorrow') : undefined;
}

import { isToday } from 'date-fns/isToday';
import { isTomorrow } from 'date-fns/isTomorrow';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type DateInput, readDate } from './readDate';

/** "Today" or "Tomorrow"; any other day is written as its date. */
export function nameNearDay(day: DateInput): string | undefined {
  const date = readDate(day);
  if (isToday(date)) return templateTs1('today');
  return isTomorrow(date) ? templateTs1('tomorrow') : undefined;
}

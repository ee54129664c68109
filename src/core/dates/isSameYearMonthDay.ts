import { isSameDay } from 'date-fns/isSameDay';
import { type DateInput, readDate } from './readDate';

export const isSameYearMonthDay = (one: DateInput, other: DateInput): boolean =>
  isSameDay(readDate(one), readDate(other));

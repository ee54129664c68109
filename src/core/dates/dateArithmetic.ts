import type { Duration } from 'date-fns';
import { add } from 'date-fns/add';
import { lastDayOfMonth } from 'date-fns/lastDayOfMonth';
import { startOfDay } from 'date-fns/startOfDay';
import { sub } from 'date-fns/sub';
import { type DateInput, readDate } from './readDate';

export const currentDate = (): Date => new Date();
export const addToDate = (value: DateInput, duration: Duration): Date =>
  add(readDate(value), duration);
export const subFromDate = (value: DateInput, duration: Duration): Date =>
  sub(readDate(value), duration);
export const getLastDayOfMonth = (value: DateInput): Date => lastDayOfMonth(readDate(value));
export const getStartOfDayInLocale = (value: DateInput): Date => startOfDay(readDate(value));

import { DAY_IN_MS } from '@/core/time/timeConstants';
import { type DateInput, readDate } from './readDate';

/** By how many days the first date is after the second. */
export const roundedDifferenceInDays = (later: DateInput, earlier: DateInput): number =>
  Math.round((readDate(later).getTime() - readDate(earlier).getTime()) / DAY_IN_MS);

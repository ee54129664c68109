import { addDays, addMonths, formatISO } from 'date-fns';

/**
 * The whole bank keeps the time of New York, where most of its customers are, on whatever machine it
 * runs: `main.ts` makes this the process's own zone, so that every date function counts its days.
 */
export const BANK_ZONE = 'America/New_York';

/** The bank's day, such as "2026-12-29". As a text in UTC it would be tomorrow's each evening. */
export const dayOf = (time: number | Date): string => formatISO(time, { representation: 'date' });

/** The bank's day as some services write it: as its midnight in UTC. */
export const midnightOf = (time: number | Date): string => `${dayOf(time)}T00:00:00.000Z`;

/**
 * One time of a series, counted from the first. Counted from the one before, what began on the 31st
 * would stay on the 28th once February is over.
 */
export const timeInSeries = (
  first: number | Date,
  every: { days: number } | { months: number },
  count: number,
): Date =>
  'days' in every ? addDays(first, every.days * count) : addMonths(first, every.months * count);

/** A day of the calendar; months count from 1. */
export interface CalendarDay {
  year: number;
  month: number;
  day: number;
}

export type CalendarMonth = Omit<CalendarDay, 'day'>;

const pad = (value: number, length: number) => String(value).padStart(length, '0');

/** "2025-09-07", so that texts sort as days do. */
export const toDayText = ({ year, month, day }: CalendarDay): string =>
  [pad(year, 4), pad(month, 2), pad(day, 2)].join('-');

export const toDate = ({ year, month, day }: CalendarDay): Date => new Date(year, month - 1, day);

export function toMonth(dayText: string | undefined): CalendarMonth {
  const [year, month] = dayText?.split('-').map(Number) ?? [];
  if (year && month) return { year, month };
  const today = new Date();
  return { year: today.getFullYear(), month: today.getMonth() + 1 };
}

export function addMonths({ year, month }: CalendarMonth, count: number): CalendarMonth {
  const date = new Date(year, month - 1 + count, 1);
  return { year: date.getFullYear(), month: date.getMonth() + 1 };
}

const DAYS_IN_WEEK = 7;

/** The weeks of a month from Sunday on, with gaps where other months' days would be. */
export function getWeeks({ year, month }: CalendarMonth): (CalendarDay | undefined)[][] {
  const gaps = new Date(year, month - 1, 1).getDay();
  const length = new Date(year, month, 0).getDate();
  const weeks = Math.ceil((gaps + length) / DAYS_IN_WEEK);
  return Array.from({ length: weeks }, (_, week) =>
    Array.from({ length: DAYS_IN_WEEK }, (_, weekday) => {
      const day = week * DAYS_IN_WEEK + weekday - gaps + 1;
      return day >= 1 && day <= length ? { year, month, day } : undefined;
    }),
  );
}

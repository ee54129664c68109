import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { differenceInHours } from 'date-fns/differenceInHours';
import { isSameYear } from 'date-fns/isSameYear';
import { currentDate } from '@/core/dates/dateArithmetic';
import {
  formatDateHideCurrentYearInLocalTimezone,
  getDayOfWeek,
  toDateFormat,
} from '@/core/dates/formatDate';
import { type DateInput, toDateInLocalTimezone } from '@/core/dates/readDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ScoreHistory } from './endpoints';
import './strings';

type Entries = ScoreHistory['scores'];

/** Longer ago than a year, months would bear the same names again. */
const MOST_MONTHS = 12;

const shown = (history: Entries) => history.slice(-MOST_MONTHS);

/** The days under the chart; each belongs to the score at the same place. */
export const getScoreHistoryDateArray = (history: Entries): string[] =>
  shown(history).map(({ date }) => date);

export const getModifiedScoreArray = (history: Entries): (number | null)[] =>
  shown(history).map(({ credit_score }) => credit_score);

export const getValidCreditScores = (history: Entries): number =>
  history.filter(({ credit_score }) => credit_score !== null).length;

type Bounds = { max?: number; min?: number; interval?: number; splitNumber: number };

/** Leaves a flat line in the middle of the chart rather than blow up a point or two. */
export function calculateMinMax(scores: readonly (number | string | null)[]): Bounds {
  const numbers = scores
    .map((score) => Number.parseInt(String(score), 10))
    .filter((score) => !Number.isNaN(score));
  if (numbers.length < 2) return { splitNumber: 1.5 };
  const [low, high] = [Math.min(...numbers), Math.max(...numbers)];
  const spread = high - low;
  const pad = spread > 10 ? 0 : 10 - spread / 2;
  const [max, min] = [high + pad + 8, low - pad - 10];
  return { max, min, interval: (max - min) / 2, splitNumber: 1 };
}

/** When a score came, from now. */
export function ciScoreDate(value: DateInput): string {
  const date = toDateInLocalTimezone(value);
  const now = currentDate();
  const hours = differenceInHours(now, date);
  const days = differenceInCalendarDays(now, date);
  if (hours < 1) return templateTs1('ciScoreDateJustNow');
  if (hours < 2) return templateTs1('ciScoreDateHourAgo');
  if (days === 1) return templateTs1('ciScoreDateYesterday');
  if (hours < 24) return templateTs1('ciScoreDateHoursAgo', { hours: String(hours) });
  if (days < 7) return getDayOfWeek(date);
  return toDateFormat(date, isSameYear(date, now) ? 'lt_month_sn_day' : 'lt_month_sn_day_ln_year');
}

export const parseDetailedScoreDate = formatDateHideCurrentYearInLocalTimezone;

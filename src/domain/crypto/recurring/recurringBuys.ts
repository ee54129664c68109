import { addDays } from 'date-fns/addDays';
import { addHours } from 'date-fns/addHours';
import { addMonths } from 'date-fns/addMonths';
import { currentDate } from '@/core/dates/dateArithmetic';
import { formatDateHideCurrentYearInLocalTimezone } from '@/core/dates/formatDate';
import { toDateInLocalTimezone } from '@/core/dates/readDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CryptoRecurringFrequency, CryptoRecurringOrder } from '../endpoints';
import './strings';

/** How often coins can be bought, in the order in which it is offered. */
export const CRYPTO_RECURRING_BUY_FREQUENCIES: Record<CryptoRecurringFrequency, string> = {
  MONTHLY: templateTs1('cryptoRecurringBuyFrequencyMonthly'),
  BI_WEEKLY: templateTs1('cryptoRecurringBuyFrequencyBiweekly'),
  WEEKLY: templateTs1('cryptoRecurringBuyFrequencyWeekly'),
  DAILY: templateTs1('cryptoRecurringBuyFrequencyDaily'),
};

/** The same within a sentence. */
export const CRYPTO_RECURRING_BUY_FREQUENCIES_FOR_SUCCESS_SCREEN: Record<
  CryptoRecurringFrequency,
  string
> = {
  MONTHLY: templateTs1('cryptoRecurringBuySuccessScreenSubtitleMonthlyFrequency'),
  BI_WEEKLY: templateTs1('cryptoRecurringBuySuccessScreenSubtitleBiweeklyFrequency'),
  WEEKLY: templateTs1('cryptoRecurringBuySuccessScreenSubtitleWeeklyFrequency'),
  DAILY: templateTs1('cryptoRecurringBuySuccessScreenSubtitleDailyFrequency'),
};

export const DEFAULT_RECURRING_BUY_FREQUENCY: CryptoRecurringFrequency = 'WEEKLY';

export const getRecurringBuyFrequencyDisplayText = (
  frequency: CryptoRecurringOrder['frequency'],
): string =>
  frequency === 'DIRECT_DEPOSIT'
    ? templateTs1('cryptoRecurringBuyFrequencyDirectDeposit')
    : CRYPTO_RECURRING_BUY_FREQUENCIES[frequency];

/** A day as customers read it, given as a date or as the back end's text. */
export const getCryptoRecurringBuyStartDate = (date: Date | string): string =>
  formatDateHideCurrentYearInLocalTimezone(date);

const DAYS = { BI_WEEKLY: 14, WEEKLY: 7, DAILY: 1 };

const dayOfBuy = (start: Date, frequency: CryptoRecurringFrequency, count: number): Date =>
  frequency === 'MONTHLY' ? addMonths(start, count) : addDays(start, count * DAYS[frequency]);

type NewPlan = { frequency: CryptoRecurringFrequency; start: Date };

/**
 * The day from which the back end buys by itself. A plan that starts today begins with the order that it is set up
 * with, and would buy a second time today.
 */
export const getFirstRepeat = ({ frequency, start }: NewPlan): Date =>
  dayOfBuy(start, frequency, start <= currentDate() ? 1 : 0);

/** By then the buys of a day are made, anywhere in the country. */
const HOUR_AFTER_BUYS = 12;

type Plan = Pick<CryptoRecurringOrder, 'frequency' | 'start_date' | 'next_date'>;

/** The day of the next buy; nothing where pay decides. */
export function getNextRecurringBuy({ frequency, start_date, next_date }: Plan): Date | undefined {
  if (frequency === 'DIRECT_DEPOSIT') return undefined;
  if (next_date) return toDateInLocalTimezone(next_date);
  const start = toDateInLocalTimezone(start_date);
  const now = currentDate();
  let count = 0;
  while (addHours(dayOfBuy(start, frequency, count), HOUR_AFTER_BUYS) <= now) count += 1;
  return dayOfBuy(start, frequency, count);
}

/** What a list says of a recurring buy below its name. */
export function getRecurringBuyCellTertiaryLabel(order: Plan): string {
  const frequency = getRecurringBuyFrequencyDisplayText(order.frequency);
  const next = getNextRecurringBuy(order);
  return next
    ? templateTs1('cryptoRecurringBuyNext', {
        frequency,
        date: getCryptoRecurringBuyStartDate(next),
      })
    : frequency;
}

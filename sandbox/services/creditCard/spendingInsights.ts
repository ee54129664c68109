import {
  differenceInCalendarDays,
  differenceInCalendarMonths,
  isFirstDayOfMonth,
  isLastDayOfMonth,
  parseISO,
  subDays,
  subMonths,
} from 'date-fns';
import type {
  CreditCardSpendingInsights,
  CreditCardTransaction,
} from '@/domain/creditCard/endpoints';
import { dayOf } from '../../framework/bankTime.ts';
import { bookedOn } from './cardTransactions.ts';

type Period = { start_date?: string; end_date?: string };

/** What was spent in a period, and in the one before it: calendar months before whole months. */
export function insightsOf(
  transactions: CreditCardTransaction[],
  { start_date = '', end_date = '' }: Period,
): CreditCardSpendingInsights {
  const purchases = transactions.filter(
    ({ type, status }) => type === 'PURCHASE' && status !== 'FAILED',
  );
  const within = (from: string, to: string) =>
    purchases.filter((purchase) => bookedOn(purchase) >= from && bookedOn(purchase) <= to);
  const now = within(start_date, end_date);
  const then = within(...periodBefore(parseISO(start_date), parseISO(end_date)));
  const names = new Set([...now, ...then].map(({ category }) => category ?? 'Services'));
  return {
    total_spend: spend(now),
    total_previous_spend: spend(then),
    totals_by_category: [...names].map((name) => {
      const own = now.filter(({ category }) => category === name);
      return {
        category: { name },
        transaction_spend: spend(own),
        total_previous_spend: spend(then.filter(({ category }) => category === name)),
        total_rewards_earned: own.reduce(
          (sum, each) => sum + (each.reward_details?.points ?? 0),
          0,
        ),
        transaction_count: own.length,
      };
    }),
  };
}

const spend = (list: CreditCardTransaction[]) =>
  Math.round(list.reduce((sum, { amount }) => sum + amount * 100, 0)) / 100;

function periodBefore(start: Date, end: Date): [string, string] {
  const from =
    isFirstDayOfMonth(start) && isLastDayOfMonth(end)
      ? subMonths(start, differenceInCalendarMonths(end, start) + 1)
      : subDays(start, differenceInCalendarDays(end, start) + 1);
  return [dayOf(from), dayOf(subDays(start, 1))];
}

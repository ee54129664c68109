import { toDateFormat } from '@/core/dates/formatDate';
import { getNextRecurringBuy } from './recurringBuys';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2031, 4, 15, 18) });
});

test.each([
  ['WEEKLY', '2031-05-15', '2031-05-22'],
  ['DAILY', '2031-05-20', '2031-05-20'],
  ['BI_WEEKLY', '2031-05-01', '2031-05-15'],
  // A short month in between doesn't move the day for good.
  ['MONTHLY', '2031-01-31', '2031-05-31'],
] as const)('the next buy, %s from %s on, is on %s', (frequency, start_date, expected) => {
  const next = getNextRecurringBuy({ frequency, start_date });
  expect(toDateFormat(next ?? '', 'ln_year_ln_month_ln_day')).toBe(expected);
});

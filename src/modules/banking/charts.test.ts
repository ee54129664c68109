import { getDailyBalanceHistory } from '@/domain/banking/cashFlowHistory';
import {
  balanceFormatter,
  dateFormatter,
  findBalanceIntervalCompare,
  getDailyChartDateRange,
  getMonthlyChartDateRange,
  getMonthRangeLabel,
  isAccountDayOne,
} from './charts';

const today = (day: string) => jest.useFakeTimers({ now: new Date(`${day}T15:00:00`) });
const midnight = (day: string) => new Date(`${day}T00:00:00`);
const localDays = (range: { startDate: string; endDate: string }) =>
  [range.startDate, range.endDate].map((date) => new Date(date).toLocaleDateString('sv'));

test.each([
  ['2026-03-20', undefined, ['2025-11-21', '2026-03-20'], ['2025-12-01', '2026-03-20']],
  ['2026-03-20', '2020-05-05', ['2025-11-21', '2026-03-20'], ['2025-12-01', '2026-03-20']],
  ['2026-03-20', '2026-03-10', ['2026-03-01', '2026-06-28'], ['2026-03-01', '2026-06-01']],
  // The clock goes back in between; the hour more is no day more.
  ['2026-12-29', '2026-09-30', ['2026-09-01', '2026-12-29'], ['2026-09-01', '2026-12-01']],
])('on %s the charts of an account opened on %s go from … to …', (now, opened, daily, monthly) => {
  today(now);
  const openDate = opened ? midnight(opened) : undefined;
  expect(localDays(getDailyChartDateRange(openDate))).toEqual(daily);
  expect(localDays(getMonthlyChartDateRange(openDate))).toEqual(monthly);
  expect(getDailyBalanceHistory(getDailyChartDateRange(openDate)).dates).toHaveLength(120);
});

test('only on the day it was opened an account is new', () => {
  today('2026-03-20');
  expect([midnight('2026-03-20'), midnight('2026-03-19'), undefined].map(isAccountDayOne)).toEqual([
    true,
    false,
    false,
  ]);
});

test.each([
  [0, '$0'],
  [5, '$5.00'],
  [9.5, '$9.50'],
  [10, '$10'],
  [-20, '$-20'],
  [1500, '$1.5k'],
  [1001.1, '$1.0011k'],
  [999_999, '$999.999k'],
  [2_000_000, '$2m'],
  ['–', '$–'],
])('beside an axis %s is %s', (value, text) => expect(balanceFormatter(value)).toBe(text));

test.each([
  ['2026-01-29', 'JAN'],
  ['2026-01-30', 'FEB'],
  ['2028-01-30', 'JAN'],
  ['2028-01-31', 'FEB'],
  ['2026-12-31', 'JAN'],
  ['2026-03-31', 'MAR'],
])('the label of %s is %s', (day, label) => expect(dateFormatter(day)).toBe(label));

test.each([
  ['2026-03-10', 29],
  ['2026-03-28', 15],
])('on %s the days with a label leave %i', (now, remainder) => {
  today(now);
  expect(findBalanceIntervalCompare(getDailyBalanceHistory({}).dates)).toBe(remainder);
  expect(findBalanceIntervalCompare(['2026-03-01', '2026-03-02'])).toBe(15);
  expect(findBalanceIntervalCompare([])).toBe(0);
});

test.each([
  [0, 0, ''],
  [10, 0, '0 - 9'],
  [120, 5, '5 - 95'],
])('of %i labels, those from %i on are told as "%s"', (count, index, expected) => {
  expect(
    getMonthRangeLabel(
      Array.from({ length: count }, (_, label) => `${label}`),
      index,
    ),
  ).toBe(expected);
});

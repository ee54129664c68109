/*
 * Runs the goal date calculator over a table of goal, amount per transfer, start day, frequency
 * and expected date, where undefined means that no date can be given.
 */
import type { TransferFrequency } from '../endpoints';
import { goalReachDateCalculator } from './goalReachDate';

/**
 * Without a zone the text is read as local time; 10:30 shows which frequencies keep the time of
 * day.
 */
const day = (text: string) => new Date(`${text}T10:30:00`);

// The first transfer falls on the start day: $500 by $60 takes 9 transfers, so the last comes 8
// weeks after January 6, on March 3.
test.each<[number, number, string, TransferFrequency, string | undefined]>([
  [500, 60, '2025-01-06', 'WEEKLY', '2025-03-03T10:30'],
  [100, 100, '2025-01-06', 'DAILY', '2025-01-06T10:30'],
  [100.01, 100, '2025-01-06', 'DAILY', '2025-01-07T10:30'],
  // 21 / 1.4 is a little more than 15.
  [21, 1.4, '2025-01-01', 'DAILY', '2025-01-15T10:30'],
  [400, 100, '2024-12-30', 'DAILY', '2025-01-02T10:30'],
  [200, 100, '2025-01-06', 'EVERY_OTHER_WEEK', '2025-01-20T10:30'],
  [200, 100, '2025-01-31', 'MONTHLY', '2025-03-03T10:30'],
  [200, 100, '2024-01-31', 'MONTHLY', '2024-03-02T10:30'],
  [400, 100, '2025-11-15', 'MONTHLY', '2026-02-15T10:30'],
  [200, 100, '2024-01-31', 'END_OF_MONTH', '2024-02-29T00:00'],
  [200, 100, '2025-05-31', 'END_OF_MONTH', '2025-06-30T00:00'],
  [0, 5, '2025-01-06', 'UPON_DIRECT_DEPOSIT', '2025-01-06T10:30'],
  [10, 5, '2025-01-06', 'UPON_DIRECT_DEPOSIT', undefined],
  [10, 5, '2025-01-06', 'ONE_TIME', undefined],
  [10, 0, '2025-01-06', 'WEEKLY', undefined],
  [600, 1, '2025-01-15', 'MONTHLY', '2074-12-15T10:30'],
  [9_999, 1, '2025-01-15', 'MONTHLY', undefined],
  [9_999_999, 0.01, '2025-01-06', 'END_OF_MONTH', undefined],
])('$%s by $%s from %s, %s: %s', (goal, amount, start, frequency, reached) => {
  const startDate = day(start);
  expect(goalReachDateCalculator(goal, amount, startDate, frequency)).toEqual(
    reached ? new Date(reached) : undefined,
  );
  // Date setters change their object in place, so this catches a calculator that moves the
  // caller's date.
  expect(startDate).toEqual(day(start));
});

/*
 * Checks the dates and titles of periods and the sentences that compare spending. The clock is
 * faked for the periods, as they are counted back from the current date. The comparisons go
 * through a helper that fills in the monthly view with no category selected.
 */
import { buildChartPercentage } from './buildChartPercentage';
import { formatHeaderTitle, getDatesInfo, SpendingInsightViewType } from './periods';

const { WEEKLY, MONTHLY, YEARLY } = SpendingInsightViewType;

// Months count from 0 in `Date`, so the first row stands on March 31, 2028; a month back is
// February 29, as 2028 is a leap year.
test.each([
  // A month back from its last day is the month before, however short.
  [new Date(2028, 2, 31), 1, MONTHLY, '02-01-2028-02-29-2028', 'Feb 1 - 29, 2028'],
  // On a Sunday the week has just begun, on a Saturday it ends.
  [new Date(2026, 4, 3), 0, WEEKLY, '05-03-2026-05-09-2026', 'May 3 - 9, 2026'],
  [new Date(2026, 4, 9, 23), 0, WEEKLY, '05-03-2026-05-09-2026', 'May 3 - 9, 2026'],
  [new Date(2026, 0, 1), 0, WEEKLY, '12-28-2025-01-03-2026', 'Dec 28, 2025 - Jan 3, 2026'],
  [new Date(2026, 4, 3), 0, YEARLY, '01-01-2026-12-31-2026', 'Jan 1 - Dec 31, 2026'],
] as const)('on %s, %i back in view %i is %s', (today, offset, viewType, id, title) => {
  // Has to come before the period is built, which reads the clock.
  jest.useFakeTimers({ now: today });
  // The last check below wants the end at 999 milliseconds, so that the final second belongs to
  // the period.
  const period = getDatesInfo(offset, viewType);
  expect(period.id).toBe(id);
  expect(formatHeaderTitle(period)).toBe(title);
  expect(period.end.getTime() % 1000).toBe(999);
});

/**
 * `others` is spread last and so wins over the defaults.
 */
const compare = (
  current: number,
  previous: number,
  others: Partial<Parameters<typeof buildChartPercentage>[0]> = {},
) =>
  buildChartPercentage({
    current,
    previous,
    viewType: MONTHLY,
    categorySelected: false,
    showZeroSpentDescription: false,
    ...others,
  });

// Sums traced by hand: 5 after 3 is 2 more, and 2 / 3 rounds to 66.67.
test.each([
  [150, 100, 'UP', '$50.00 more than the month before (+50.00%)'],
  [150, 200, 'DOWN', '$50.00 less than the month before (-25.00%)'],
  [5, 3, 'UP', '$2.00 more than the month before (+66.67%)'],
  [150, 150, 'NONE', 'The same as the month before'],
  // Nothing spent is no drop of 100 percent.
  [0, 80, 'NONE', 'You spent nothing this month'],
  [20, 0, 'NONE', ''],
])('%i after %i is %s: %s', (current, previous, tick, text) => {
  // Matches on the two named fields; the separate `percentage` isn't checked here, just its form
  // in the text.
  expect(compare(current, previous)).toMatchObject({ tick, text });
});

test('only who is new to the insights hears why there is nothing to compare with', () => {
  // The same amounts give an explanation by month and none by year. In the last case the chosen
  // category decides the wording, as the current period is empty.
  const showZeroSpentDescription = true;
  expect(compare(20, 0, { showZeroSpentDescription }).text).toMatch(/^Nothing to compare with/);
  expect(compare(20, 0, { showZeroSpentDescription, viewType: YEARLY }).text).toBe('');
  expect(compare(0, 0, { categorySelected: true }).text).toMatch(/in this category$/);
});

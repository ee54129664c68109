/*
 * Checks the daily balances and monthly sums that charts draw from an account's activity. The
 * clock stands at noon on 10 March 2026, and most tests share one reply with entries before, on
 * and after that day.
 */
import { getDailyBalanceHistory, getMonthlyCashFlowHistory } from './cashFlowHistory';

/**
 * Three in the afternoon is later than the clock's noon, yet today's entry must count, because
 * entries are compared by the start of their day.
 */
const entry = (date: string, balance_inflow: number, balance_outflow = 0) => ({
  date: `${date}T15:00:00`,
  balance_inflow,
  balance_outflow,
});

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00') }));

const day = (text: string) => new Date(`${text}T12:00:00`);
const reply = {
  balance: '20.1',
  activity: [
    entry('2026-03-12', 500),
    entry('2026-03-10', 50.2),
    entry('2026-03-08', 0, 40.1),
    entry('2026-02-27', 10, 3),
  ],
};

// Going back from 20.10, undoing the 50.20 that came in on the 10th gives -30.10, shown as 0 for
// the 9th and the 8th. Undoing the 40.10 spent on the 8th then gives 10 for the 7th. The cut to
// zero comes last; made earlier, it would turn that 10 into 40.10.
test('balances are undone day by day, a negative one shows as none, and days to come have none', () => {
  expect(
    getDailyBalanceHistory({ startDate: day('2026-03-07'), endDate: day('2026-03-13') }, reply),
  ).toEqual({
    dates: [
      '2026-03-07',
      '2026-03-08',
      '2026-03-09',
      '2026-03-10',
      '2026-03-11',
      '2026-03-12',
      '2026-03-13',
    ],
    balances: [10, 0, 0, 20.1, 20.1],
  });
});

// A missing balance counts as zero, so each of the days still gets a value.
test('without a start or a reply there are 120 days', () => {
  const { dates, balances } = getDailyBalanceHistory({});
  expect([dates.length, dates.at(-1), balances.length]).toEqual([120, '2026-03-10', 120]);
  expect(new Set(balances)).toEqual(new Set([0]));
});

// West of Greenwich that moment is still 28 February by local time, which would put the 5 into the
// month before.
test('a day that comes as its midnight in UTC counts for its own month', () => {
  const activity = [{ date: '2026-03-01T00:00:00Z', balance_inflow: 5, balance_outflow: 0 }];
  const { cashFlow } = getMonthlyCashFlowHistory({}, { activity });
  expect(cashFlow.map(({ inflow }) => inflow)).toEqual([0, 0, 0, 5]);
});

// The 500 of 12 March is still to come and stays out. In the second chart February has its entry
// of the 27th although the range ends on the 1st, as the range picks whole months.
test('a month counts its own days up to today, whatever months the chart shows', () => {
  expect(getMonthlyCashFlowHistory({}, reply)).toEqual({
    months: ['DEC', 'JAN', 'FEB', 'MAR'],
    cashFlow: [
      { inflow: 0, outflow: 0 },
      { inflow: 0, outflow: 0 },
      { inflow: 10, outflow: 3 },
      { inflow: 50.2, outflow: 40.1 },
    ],
  });
  expect(
    getMonthlyCashFlowHistory({ startDate: day('2026-01-31'), endDate: day('2026-02-01') }, reply),
  ).toEqual({
    months: ['JAN', 'FEB'],
    cashFlow: [
      { inflow: 0, outflow: 0 },
      { inflow: 10, outflow: 3 },
    ],
  });
});

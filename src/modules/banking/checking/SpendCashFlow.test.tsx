/*
 * Renders the chart at a fixed time and checks what it says to a screen reader and the legend's
 * note on the current month.
 */
import { screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { currentDate, subFromDate } from '@/core/dates/dateArithmetic';
import { DebitCashFlowChart } from './SpendCashFlow';

// A text without a zone is local time, so DEC is the current month wherever the test runs, and the
// day before is still in it.
beforeEach(() =>
  jest.useFakeTimers({
    now: new Date('2026-12-10T12:00'),
    doNotFake: ['queueMicrotask', 'nextTick'],
  }),
);
afterEach(() => jest.useRealTimers());

// A young account's chart has room for the months to come.
test.each([
  [0, 0, 'DEC, Money in $0.00, Money out $0.00. JAN'],
  [0, 25, 'DEC, Money in $25.00, Money out $0.00. JAN, Money in $0.00, Money out $0.00'],
  [1, 0, 'DEC, Money in $0.00, Money out $0.00. JAN, Money in $0.00, Money out $0.00'],
])(
  '%i days after it was opened, with $%i in, the chart says %s',
  async (days, inflow, expected) => {
    // In the first case both series shrink to [0], which leaves JAN without amounts; $25 in or one
    // day of age keeps both months.
    await renderInKit(
      <DebitCashFlowChart
        data={{ months: ['DEC', 'JAN'], inflow: [inflow, 0], outflow: [0, 0] }}
        accountOpenDate={subFromDate(currentDate(), { days })}
      />,
    );
    const chart = screen.getByLabelText('Money in and out of checking by month');
    expect(chart).toHaveAccessibilityValue({ text: expected });
    expect(screen.getByText(`Money in $${inflow}.00 this month`)).toBeOnTheScreen();
  },
);

import type {
  LoanScheduleItem,
  PayLaterLoanWithSchedule as PayLaterLoan,
  SettlementOption,
} from '@/domain/payLater/endpoints';
import { findChosen, getAmountSelectorConfig, getCentsLeft, withoutRepeats } from './amountOptions';
import { describeDueDate } from './describeDueDate';
import { describePaymentsOnTheirWay } from './describePaymentsOnTheirWay';

// The year of a day shows only in others.
beforeAll(() => void jest.useFakeTimers({ now: Date.parse('2030-06-01T12:00') }));

const LOAN: PayLaterLoan = {
  loan_id: 'loan',
  account_id: 'account',
  loan_name: 'Bicycle',
  state: 'NORMAL',
  is_rolled_over: false,
  due_date: '2031-03-01',
  purchase_total: 300,
  remaining_balance: 200,
  progress_percentage: 33,
};

test.each<[Partial<PayLaterLoan>, string | undefined, boolean]>([
  [{}, 'Due Mar 1, 2031', false],
  [{ due_date: undefined }, undefined, false],
  [{ state: 'DELINQUENT' }, 'Due today', true],
  [{ state: 'DELINQUENT', days_past_due: 1 }, '1 day past due', true],
  [{ state: 'DELINQUENT', days_past_due: 8 }, '8 days past due', true],
  [
    { state: 'DELINQUENT', days_past_due: 8, is_rolled_over: true },
    'Due Mar 1, 2031, with a payment you missed',
    true,
  ],
  [{ state: 'DEBT_COLLECTION', due_date: undefined }, 'Past due. Please pay now.', true],
])('a loan with %j says %j', (changes, text, isPastDue) => {
  expect(describeDueDate({ ...LOAN, ...changes })).toEqual(text && { text, isPastDue });
});

const payment = (amount: number): LoanScheduleItem => ({
  item_id: 'payment',
  status: 'SETTLEMENT_INITIATED',
  date: '2031-02-01',
  amount,
});

test.each([
  [[], undefined],
  [[payment(57.35)], 'Your payment of $57.35 is on its way. What you owe may not count it yet.'],
  [
    [payment(57.35), payment(57.35)],
    '2 payments are on their way: $114.70. What you owe may not count them yet.',
  ],
])('tells in one line of what is on its way: %j', (schedule, text) => {
  expect(describePaymentsOnTheirWay({ ...LOAN, schedule })).toBe(text);
});

const option = (type: SettlementOption['type'], amount: number): SettlementOption => ({
  settlement_option_id: type,
  type,
  amount,
});

test('offers the last payment as all that is owed, and nothing to pay as no choice', () => {
  const all = option('FULL_BALANCE', 57.35);
  expect(withoutRepeats([option('NEXT_PAYMENT', 57.35), all])).toEqual([all]);
  expect(getAmountSelectorConfig([option('NEXT_PAYMENT', 0), all], all)).toMatchObject([
    { label: '$0.00', disabled: true, selected: false },
    { label: '$57.35', secondaryLabel: 'All you owe', disabled: false, selected: true },
  ]);
});

describe('the amount that was chosen', () => {
  const next = { ...option('NEXT_PAYMENT', 44.9), settlement_option_id: 'first reading' };
  const all = option('FULL_BALANCE', 200);
  const anew = { ...next, settlement_option_id: 'second reading' };
  const chosen = { ...next, centsLeft: getCentsLeft(LOAN) };

  test.each<[string, Partial<PayLaterLoan>, SettlementOption[], SettlementOption | undefined]>([
    ['stays', {}, [all, next], next],
    ['stays under another id', {}, [all, anew], anew],
    ['is gone once it was paid on another device', { remaining_balance: 155.1 }, [anew], undefined],
    ['is gone while that is on its way', { schedule: [payment(44.9)] }, [next], undefined],
    ['stays where a fee has come up', { remaining_balance: 210 }, [all, anew], anew],
    ['isn’t replaced by all that is owed', {}, [all], undefined],
  ])('%s', (_, changes, options, found) => {
    expect(findChosen(options, getCentsLeft({ ...LOAN, ...changes }), chosen)).toBe(found);
  });
});

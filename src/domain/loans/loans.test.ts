import type { LoanPocket, ReceivableSummary } from './endpoints';
import { formatCadence, formatCadenceShort } from './formatCadence';
import { getNextAutopayDate, getPosLoanDueDateDescription } from './loanDueDates';
import {
  getHighestPaymentPriorityPosLoanPocket,
  getIsLoanPaused,
  getPosLoanBalanceWithAccruedInterest,
} from './loanRules';

const loan = (
  receivable_summary?: ReceivableSummary,
  rest: Partial<LoanPocket> = {},
): LoanPocket => ({
  pocket_id: 'loan',
  name: 'Bike',
  type: 'PosLoan',
  is_default: false,
  balance: 90,
  available_balance: 0,
  context_user_relation: 'OWNER',
  members: [],
  active_features: [],
  loan_payment_summary: { next_due_date: '2026-04-01', receivable_summary },
  ...rest,
});

const due = (days: number): ReceivableSummary => ({
  due_status: 'DUE',
  due_payment_date: '2026-03-20',
  due_payment_amount: 25,
  due_payment_offset_days: days,
});
const overdue = (days: number, more: Partial<ReceivableSummary> = {}): ReceivableSummary => ({
  due_status: 'OVERDUE',
  oldest_overdue_payment_date: '2026-03-02',
  oldest_overdue_payment_offset_days: days,
  ...more,
});

test.each<[string, ReceivableSummary | undefined, string, string]>([
  ['today', due(0), 'Due today', 'Due today'],
  ['tomorrow', due(1), 'Due tomorrow', 'Due tomorrow'],
  ['soon', due(3), 'Due in 3 days', 'due in 3 days'],
  ['next week', due(6), 'Due Mar 20', 'due Mar 20'],
  ['far away', due(11), 'Next payment Mar 20', 'due Mar 20'],
  ['one day late', overdue(1), '1 day past due', '1 day past due'],
  ['late', overdue(12), '12 days past due', '12 days past due'],
  ['again, and late', { ...due(3), ...overdue(12) }, 'Due in 3 days', 'due in 3 days'],
  ['not known', undefined, 'Due April 1st', 'due April 1st'],
])('a loan due %s', (_, receivable, label, inSentence) => {
  expect(getPosLoanDueDateDescription(loan(receivable))).toBe(label);
  expect(getPosLoanDueDateDescription(loan(receivable), true)).toBe(inSentence);
});

test.each<[string, Partial<LoanPocket>, number]>([
  ['no terms', {}, 0],
  ['not settled', { pos_loan_terms: { credit_limit: 200 } }, 200],
  ['settled', { pos_loan_terms: { is_fully_settled: true, credit_limit: 200 } }, 90],
  [
    'paid off',
    {
      pos_loan_terms: { is_fully_settled: true },
      loan_payment_summary: { is_paid_in_full: true, payoff_quote_now: 3 },
    },
    0,
  ],
])('balance of a loan with %s', (_, rest, balance) =>
  expect(getPosLoanBalanceWithAccruedInterest(loan(undefined, rest))).toBe(balance),
);

test.each<[string, ReceivableSummary, LoanPocket['pos_loan_terms'], string | undefined]>([
  ['is due', due(3), { is_fully_settled: true }, '2026-04-01'],
  [
    'is late, and due again',
    overdue(9, { due_payment_date: '2026-04-02' }),
    { is_fully_settled: true },
    '2026-04-02',
  ],
  ['is late for the last time', overdue(9), { is_fully_settled: true }, undefined],
  ['isn’t charged yet', due(3), { is_fully_settled: false }, undefined],
  [
    'is paused for longer',
    due(3),
    { is_fully_settled: true, paused_until_date: '2999-03-20' },
    undefined,
  ],
])(
  'autopay promises no day that is past or may change, for a loan that %s',
  (_, receivable, pos_loan_terms, day) => {
    expect(getNextAutopayDate(loan(receivable, { pos_loan_terms }))).toBe(day);
  },
);

test('the longest overdue loan is paid first, then the one due soonest', () => {
  const soon = loan(due(3), { pocket_id: 'soon' });
  const late = loan(overdue(5), { pocket_id: 'late' });
  const asLate = loan(overdue(5), { pocket_id: 'as late' });
  const later = loan(overdue(9, { oldest_overdue_payment_date: '2026-02-01' }));
  expect(getHighestPaymentPriorityPosLoanPocket([soon, late, asLate])).toBe(late);
  expect(getHighestPaymentPriorityPosLoanPocket([soon, late, later])).toBe(later);
  expect(getHighestPaymentPriorityPosLoanPocket([loan(), soon])).toBe(soon);
  expect(getHighestPaymentPriorityPosLoanPocket([loan()])).toBeUndefined();
});

test('a pause ends with the day before, in whichever form its last day is written', () => {
  for (const paused_until_date of ['2026-03-20', '2026-03-20T00:00:00.000Z']) {
    const paused = loan(undefined, { pos_loan_terms: { paused_until_date } });
    jest.useFakeTimers({ now: new Date(2026, 2, 19, 22) });
    expect(getIsLoanPaused(paused)).toBe(true);
    jest.setSystemTime(new Date(2026, 2, 20, 8));
    expect(getIsLoanPaused(paused)).toBe(false);
  }
  jest.useRealTimers();
});

test.each([
  ['MONTHLY', 'a month, 4 times', '4 months'],
  ['BIWEEKLY', 'every two weeks, 8 times', '8 payments, every two weeks'],
  ['WEEKLY', 'a week, 4 times', '4 weeks'],
])('an offer with the cadence %s', (cadence, long, short) => {
  expect(formatCadence(cadence, 4)).toBe(long);
  expect(formatCadenceShort(cadence, 4)).toBe(short);
});

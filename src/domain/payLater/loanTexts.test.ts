import type { PayLaterLoanWithSchedule as PayLaterLoan } from './endpoints';
import { getLoanDueDateWithYear, getLoanStatusLabel } from './loanTexts';
import {
  findDelinquentLoan,
  getIsLoanRolledOver,
  shouldPayLaterLoanBeDisabled,
} from './payLaterRules';

// The year of a day shows only in others.
beforeAll(() => void jest.useFakeTimers({ now: Date.parse('2030-06-01T12:00') }));

const loan = (differences: Partial<PayLaterLoan>) =>
  ({
    loan_id: 'loan',
    state: 'NORMAL',
    is_rolled_over: false,
    due_amount: 57.35,
    due_date: '2031-01-08',
    ...differences,
  }) as PayLaterLoan;

test.each<[string, Partial<PayLaterLoan>, string]>([
  ['is paid on time', {}, '$57.35 due Jan 8, 2031'],
  ['is due today', { state: 'DELINQUENT' }, 'Late: $57.35 due today'],
  ['is 5 days late', { state: 'DELINQUENT', days_past_due: 5 }, 'Late: $57.35 due 5 days ago'],
  [
    'joined the next payment yesterday',
    { state: 'DELINQUENT', days_past_due: 1, is_rolled_over: true },
    '$57.35 due 1 day ago',
  ],
  [
    'joined the next payment long ago',
    { state: 'DELINQUENT', days_past_due: 5, is_rolled_over: true },
    '$57.35 due Jan 8, 2031',
  ],
  ['was canceled', { state: 'CANCELLED', due_date: undefined }, 'This purchase was canceled'],
  ['is paid ahead', { due_amount: undefined }, 'Nothing is due right now'],
  ['is in collection', { state: 'DEBT_COLLECTION' }, '$57.35 due now'],
  [
    'has a payment on its way',
    { state: 'DELINQUENT', is_payment_processing: true },
    'Your payment is on its way',
  ],
  [
    'has one on its way by its schedule alone',
    { schedule: [{ status: 'SETTLEMENT_INITIATED', date: '2031-01-02' }] },
    'Your payment is on its way',
  ],
  [
    'is paid off',
    { state: 'SETTLED', loan_settled_at: '2031-02-01T12:00:00Z' },
    'Completed Feb 1, 2031',
  ],
])('a loan that %s says so', (_, differences, text) => {
  expect(getLoanStatusLabel(loan(differences))).toBe(text);
});

test.each([
  ['NORMAL', 'Jan 8, 2031'],
  ['DELINQUENT', undefined],
  ['DEBT_COLLECTION', undefined],
  ['PAUSED', undefined],
] as const)('the next payment of a loan that is %s: %s', (state, day) => {
  expect(getLoanDueDateWithYear(loan({ state }))).toBe(day);
});

test('the loan that is furthest behind comes first, and what is over counts no more', () => {
  const late = loan({ state: 'DELINQUENT' });
  const rolledOver = loan({ is_rolled_over: true });
  const inCollection = loan({ state: 'DEBT_COLLECTION' });
  const settled = loan({ state: 'SETTLED', is_rolled_over: true });
  expect(findDelinquentLoan([late, rolledOver, inCollection])).toBe(inCollection);
  expect(findDelinquentLoan([settled, late, rolledOver])).toBe(rolledOver);
  expect(getIsLoanRolledOver(settled)).toBe(false);
});

test.each<[string, PayLaterLoan | undefined, string[]]>([
  ['that isn’t loaded', undefined, ['CHAT_WITH_SUPPORT']],
  [
    'that is pending, whatever it allows',
    loan({ state: 'PENDING', actions: ['REPORT_RETURN', 'DISPUTE'] }),
    ['CHAT_WITH_SUPPORT'],
  ],
  ['of which nothing can be reported', loan({}), ['CHAT_WITH_SUPPORT']],
  [
    'that can be disputed only',
    loan({ actions: ['DISPUTE'] }),
    ['REPORT_A_PROBLEM', 'CHAT_WITH_SUPPORT'],
  ],
  [
    'that can be returned only',
    loan({ actions: ['REPORT_RETURN'] }),
    ['REPORT_A_RETURN', 'CHAT_WITH_SUPPORT'],
  ],
])('what help there is with a loan %s', (_, aLoan, expected) => {
  const topics = ['REPORT_A_RETURN', 'REPORT_A_PROBLEM', 'CHAT_WITH_SUPPORT'] as const;
  expect(topics.filter((topic) => !shouldPayLaterLoanBeDisabled(aLoan, topic))).toEqual(expected);
});

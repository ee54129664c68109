import type { LoanPocket } from './endpoints';
import { findNearestDueDate } from './loanRules';
import { getLoanStatus } from './loanStatus';

type Summary = NonNullable<LoanPocket['loan_payment_summary']>;

const auto_pay = { payment_source_id: 'checking' };
const late: Summary = {
  next_due_date: '2030-01-01',
  receivable_summary: { due_status: 'OVERDUE' },
};
const pastMaturity: Summary = { receivable_summary: { due_status: 'OVERDUE' } };
const due: Summary = { next_due_date: '2030-01-01', receivable_summary: { due_status: 'DUE' } };
const nothingDue: Summary = { receivable_summary: { due_status: 'NONE' } };

test.each<[string, Partial<Parameters<typeof getLoanStatus>[0]>, string, string?]>([
  [
    'paid, though paused and late',
    { loan_payment_summary: { ...late, is_paid_in_full: true }, isLoanPaused: true },
    'PAIDINFULL',
  ],
  [
    'paused while the store has yet to take the money',
    { isLoanPaused: true, pos_loan_terms: { is_fully_settled: false } },
    'PAUSED',
    'MULTILOAN_PAUSED',
  ],
  [
    'paused with autopay',
    { isLoanPaused: true, auto_pay },
    'AUTOPAY_PAUSED',
    'AUTOPAY_MULTILOAN_PAUSED',
  ],
  ['not settled', { pos_loan_terms: { is_fully_settled: false } }, 'PROCESSING'],
  ['without terms', { loan_payment_summary: due }, 'PAYMENT_DUE', 'MULTILOAN_DUE'],
  ['due at once', { loan_payment_summary: { ...late, due_now: true } }, 'DUE_NOW'],
  ['late after its last due date', { loan_payment_summary: pastMaturity }, 'OVERDUE_PAST_MATURITY'],
  [
    'late, with more to come',
    { loan_payment_summary: late, auto_pay },
    'OVERDUE_AND_DUE',
    'MULTILOAN_OVERDUE_AND_DUE',
  ],
  ['with nothing due', { loan_payment_summary: nothingDue }, 'NOTHING_DUE'],
  ['with nothing due yet', { loan_payment_summary: nothingDue, auto_pay }, 'AUTOPAY_NOTHING_DUE'],
  ['that pays itself', { loan_payment_summary: due, auto_pay }, 'AUTOPAY'],
])('the status of a loan %s', (_, facts, alone, amongOthers = alone) => {
  const all = { due_payment_amount: 25, isMultiLoan: false, isLoanPaused: false, ...facts };
  expect(getLoanStatus(all)).toBe(alone);
  expect(getLoanStatus({ ...all, isMultiLoan: true })).toBe(amongOthers);
});

test('of loans due equally near, the dearest comes first, and then the first', () => {
  jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00Z') });
  const loan = (pocket_id: string, next_due_date: string, apr: number) =>
    ({ pocket_id, pos_loan_terms: { apr }, loan_payment_summary: { next_due_date } }) as LoanPocket;
  const past = loan('past', '2026-03-08T12:00:00Z', 10);
  const dear = loan('dear', '2026-03-12T12:00:00Z', 20);
  const far = loan('far', '2026-03-20T12:00:00Z', 30);
  expect(findNearestDueDate([far, past, dear])).toBe(dear);
  expect(findNearestDueDate([past, { ...dear, pos_loan_terms: { apr: 10 } }])).toBe(past);
  expect(findNearestDueDate([{ ...far, pos_loan_terms: undefined }])).toBeUndefined();
  jest.useRealTimers();
});

import type { PayLaterLoan } from '@/domain/payLater/endpoints';
import { getLoanCellState } from './loanCellState';

const grey = { color: 'contentSecondary' };
const red = { color: 'accentE' };

test.each<[string, Partial<PayLaterLoan>, object]>([
  ['runs', {}, { status: grey, progress: 0.4, hasRing: true, hasColor: true, canPay: true }],
  ['is late', { state: 'DELINQUENT', autopay_enabled: true }, { status: red, note: undefined }],
  [
    'is late, but joined the next payment',
    { state: 'DELINQUENT', is_rolled_over: true },
    { status: grey, note: 'Includes a late payment' },
  ],
  ['is in collection', { state: 'DEBT_COLLECTION', is_rolled_over: true }, { status: red }],
  ['is paid by itself', { autopay_enabled: true }, { note: 'Autopay is on' }],
  [
    'is paused by the lender',
    { state: 'PAUSED', pause_reason: 'OTHER', autopay_enabled: true },
    { progress: 0, hasColor: false, canPay: false, note: undefined },
  ],
  [
    'is argued about',
    { state: 'PAUSED', pause_reason: 'PROBLEM' },
    { progress: 0.4, hasColor: true, canPay: false },
  ],
  ['is pending', { state: 'PENDING' }, { hasColor: false, canPay: false }],
  ['has a payment on its way', { is_payment_processing: true }, { canPay: false }],
  [
    'is paid back',
    { state: 'SETTLED', progress_percentage: 130, autopay_enabled: true },
    { progress: 1, hasRing: false, note: undefined },
  ],
  ['was refunded', { state: 'REFUNDED', progress_percentage: -5 }, { progress: 0, hasRing: false }],
])('a loan that %s', (_, differences, expected) => {
  const loan = { state: 'NORMAL', is_rolled_over: false, progress_percentage: 40, ...differences };
  expect(getLoanCellState(loan as PayLaterLoan)).toMatchObject(expected);
});

test('purchases of one name are told apart by their days', () => {
  const bought = (loan_name: string, loan_created_at: string) =>
    ({ state: 'NORMAL', loan_name, loan_created_at }) as PayLaterLoan;
  const loans = [
    bought('Groceries', '2020-03-04T12:00:00Z'),
    bought('Groceries', '2020-04-09T12:00:00Z'),
    bought('Tablet', '2020-04-09T12:00:00Z'),
  ];
  expect(loans.map((loan) => getLoanCellState(loan, loans).note)).toEqual([
    'Bought Mar 4, 2020',
    'Bought Apr 9, 2020',
    undefined,
  ]);
});

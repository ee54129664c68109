import type { LoanPocket, ReceivableSummary } from '@/domain/loans/endpoints';
import { getAmountOptions } from './amountOptions';

const loan = (payoff_quote_now: number, receivable_summary: ReceivableSummary) =>
  ({
    pos_loan_terms: { is_fully_settled: true },
    loan_payment_summary: { payoff_quote_now, receivable_summary },
  }) as LoanPocket;

const due: ReceivableSummary = {
  due_status: 'DUE',
  due_payment_amount: 62.5,
  due_payment_date: '2030-03-20',
  due_payment_offset_days: 3,
};
const late: ReceivableSummary = { ...due, due_status: 'OVERDUE', overdue_payment_amount: 20 };

test.each<[string, LoanPocket, number, string]>([
  ['what is due, or all', loan(125, due), 0, 'due 62.5 in time, payoff 125, other'],
  ['what is late with it', loan(125, late), 0, 'due 82.5 in time, payoff 125, other'],
  ['the last payment', loan(62.5, due), 0, 'payoff 62.5 in time, other'],
  [
    'all that is late after the last due date',
    loan(125, { due_status: 'OVERDUE', oldest_overdue_payment_offset_days: 40 }),
    0,
    'payoff 125 in time, other',
  ],
  ['what can wait', loan(125, { due_status: 'NONE' }), 0, 'payoff 125, other'],
  ['what is due yet', loan(125, due), 20, 'due 62.5 in time, payoff 105, other'],
  ['all that isn’t on its way', loan(125, due), 62.5, 'payoff 62.5 in time, other'],
  ['nothing that is paid off', loan(125, due), 125, ''],
])('a payment can pay %s', (_, loanToPay, onItsWay, expected) => {
  const options = getAmountOptions(loanToPay, onItsWay).map(({ key, amount, detail }) =>
    [key, amount, detail && 'in time'].filter(Boolean).join(' '),
  );
  expect(options.join(', ')).toBe(expected);
});

test('where all is due at once, no later day is named', () => {
  const { loan_payment_summary, ...rest } = loan(125, due);
  const all = { ...rest, loan_payment_summary: { ...loan_payment_summary, due_now: true } };
  expect(getAmountOptions(all)[0]).toMatchObject({ amount: 125, detail: 'Due now' });
});

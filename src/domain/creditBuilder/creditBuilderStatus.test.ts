/*
 * Checks the rules for an account's payment state, for autopay that lacks money and for the count
 * of payments made. The first table runs the risk check and hands its result to the status, so it
 * covers both together; the later tests take one of the two alone.
 */
import { creditBuilderStatusOf, isAutoPayAtRisk } from './creditBuilderStatus';
import type { CreditBuilderPocket } from './endpoints';

type Summary = NonNullable<CreditBuilderPocket['credit_builder_payment_summary']>;

/**
 * An open account of 12 installments with autopay on. `rest` replaces whole fields, so new loan
 * terms without installments drop the 12.
 */
const pocketWith = (summary: Summary, rest: Partial<CreditBuilderPocket> = {}) =>
  ({
    auto_pay: { payment_source_id: 'checking' },
    credit_builder_payment_summary: summary,
    credit_builder_loan_terms: { loan_status: 'ACTIVE', installments: 12 },
    ...rest,
  }) as CreditBuilderPocket;

// Seven days still count as near and eight don't; a balance equal to the payment is enough.
// Without a balance no risk is seen. In the last row, nothing remaining outweighs OVERDUE.
test.each<[string, Summary, number | undefined, string]>([
  ['due in a week', { due_status: 'DUE', due_payment_offset_days: 7 }, 49.99, 'AutopayAtRisk'],
  ['due in 8 days', { due_status: 'DUE', due_payment_offset_days: 8 }, 49.99, 'AutopayOn'],
  ['due today', { due_status: 'DUE', due_payment_offset_days: 0 }, 49.99, 'AutopayAtRisk'],
  ['just enough money', { due_status: 'DUE', due_payment_offset_days: 0 }, 50, 'AutopayOn'],
  ['paid by card', { due_status: 'DUE', due_payment_offset_days: 0 }, undefined, 'AutopayOn'],
  ['late', { due_status: 'OVERDUE', due_payment_offset_days: 3 }, 1, 'Overdue'],
  ['late but all paid', { due_status: 'OVERDUE', payments_remaining: 0 }, 1, 'Completed'],
])('a payment of 50: %s', (_, summary, availableBalance, state) => {
  const pocket = pocketWith(summary);
  const isAtRisk = isAutoPayAtRisk(pocket, { autoPayAmount: 50, availableBalance });
  expect(creditBuilderStatusOf(pocket, isAtRisk).state).toBe(state);
});

test.each(['CANCELED', 'COMPLETED'] as const)(
  'an account that is %s asks for no money, though its autopay stays on record',
  (loan_status) => {
    // Due today with 1 against 50 would be at risk if the loan were ACTIVE, so the status alone
    // makes it false.
    const summary = { due_status: 'DUE', due_payment_offset_days: 0 } as const;
    const pocket = pocketWith(summary, { credit_builder_loan_terms: { loan_status } });
    expect(isAutoPayAtRisk(pocket, { autoPayAmount: 50, availableBalance: 1 })).toBe(false);
  },
);

test('an account that doesn’t tell what is left has payments to come while it is open', () => {
  // No count is left anywhere, as the new terms have no installments; ACTIVE then keeps the
  // account from passing for completed.
  const pocket = pocketWith({}, { credit_builder_loan_terms: { loan_status: 'ACTIVE' } });
  expect(creditBuilderStatusOf(pocket, false).state).toBe('AutopayOn');
});

// Of 12 installments, 7 left make 5 paid and 4 left make 8. With no count, all 12 are taken as
// left.
test.each([
  ['the live count', pocketWith({ payments_remaining: 7 }), 7, 5],
  [
    'the last count known',
    pocketWith({}, { credit_builder_payment_summary_snapshot: { payments_remaining: 4 } }),
    4,
    8,
  ],
  ['no count', pocketWith({}), 12, 0],
  ['no account', undefined, 0, 0],
])('payments made, by %s', (_, pocket, paymentsRemaining, paidMonths) => {
  expect(creditBuilderStatusOf(pocket, false)).toMatchObject({ paymentsRemaining, paidMonths });
});

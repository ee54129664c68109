/*
 * Checks when the note on the balance may name the purchase total.
 */
import type { PayLaterLoan } from '@/domain/payLater/endpoints';
import { describeLoan } from './describeLoan';

/**
 * A positive due amount is needed here, since without one describeLoan returns no notes.
 */
const loan = {
  state: 'NORMAL',
  due_amount: 55.28,
  purchase_total: 216,
  remaining_balance: 165.84,
} as PayLaterLoan;

// The last loan has no rate, but 221.12 exceeds 216, which gives the interest away.
test.each([
  ['without interest', { apr: 0, remaining_balance: 162 }, '$162.00 left to pay of $216.00'],
  // $55.28 were paid.
  ['with interest, which the price lacks', { apr: 14.99 }, '$165.84 left to pay'],
  ['whose rate isn’t known', { remaining_balance: 221.12 }, '$221.12 left to pay'],
])('what is left of a loan %s', (_, more, note) => {
  expect(describeLoan({ ...loan, ...more }).notes).toContain(note);
});

/*
 * Checks the rows of the purchase terms as plain "label: value" texts.
 */
import type { PayLaterLoan } from '@/domain/payLater/endpoints';
import { getPurchaseTerms } from './PurchaseTerms';

const termsOf = (loan: Partial<PayLaterLoan>) =>
  getPurchaseTerms(loan as PayLaterLoan).map(({ label, value }) => `${label}: ${value}`);

// A rate of 0 must yield "0.00%", while a missing one must yield no row.
test('a rate of zero is a promise, an unknown one isn’t shown', () => {
  const purchase = { purchase_total: 344.1, number_of_payments: 12 };
  expect(termsOf({ ...purchase, apr: 0 })).toEqual([
    'Purchase total: $344.10',
    'APR: 0.00%',
    'Paid back in: 12 payments',
  ]);
  expect(termsOf(purchase)).not.toContainEqual(expect.stringContaining('APR'));
});

/*
 * Checks the line on what a payment earned, and that repeated payments are dropped.
 */
import type { WalletTransaction } from '@/domain/wallet/endpoints';
import { uniquePayments } from './useWalletActivity';
import { getHighlight } from './walletEarnings';

/**
 * Has no points or cash back by default, so the case with no fields stands for a payment that
 * earned nothing.
 */
const payment = (fields: Partial<WalletTransaction> = {}): WalletTransaction => ({
  transaction_id: '1',
  session_id: '1',
  created_ts: '2026-01-01T00:00:00Z',
  state: 'SETTLED',
  pre_refund_amount: 10,
  ...fields,
});

// The first case has both kinds of earnings to show that points win; the third shows that 0 points
// give way to cash back.
test.each([
  [{ total_points: 1200.4, cashback: 2 }, '+1,200 points'],
  [{ total_points: -30 }, '-30 points'],
  [{ total_points: 0, cashback: 0.5 }, '$0.50 cash back'],
  [{}, undefined],
])('a payment that earned %j says so: %s', (earned, expected) => {
  expect(getHighlight(payment(earned))).toBe(expected);
});

test('a payment that moved onto the next page meanwhile is listed once', () => {
  // The second "2" goes and the order of the rest stays.
  const ids = ['3', '2', '2', '1'].map((transaction_id) => payment({ transaction_id }));
  expect(uniquePayments(ids).map(({ transaction_id }) => transaction_id)).toEqual(['3', '2', '1']);
});

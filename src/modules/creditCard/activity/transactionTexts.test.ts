import type { CreditCardTransaction } from '@/domain/creditCard/endpoints';
import { getAmountFormatted, getPointsFormatted } from './transactionTexts';

const purchase: CreditCardTransaction = {
  transaction_id: 'one',
  type: 'PURCHASE',
  status: 'POSTED',
  entry_type: 'DEBIT',
  amount: 12.5,
  client_display: { title: 'Lark & Loaf Bakery' },
  reward_details: { points: 1200, rewards_ledger_id: 'reward-1' },
};

test('only what comes back to the customer has a sign', () => {
  expect(getAmountFormatted({ ...purchase, amount: -12.5 })).toBe('$12.50');
  expect(getAmountFormatted({ ...purchase, entry_type: 'CREDIT', amount: -100 })).toBe('+$100.00');
});

test.each([
  ['settled', {}, '+1200 points'],
  ['pending', { status: 'PENDING' }, undefined],
  ['a refund', { type: 'REFUND' }, undefined],
  ['without points', { reward_details: { points: 0, rewards_ledger_id: '' } }, undefined],
] as const)('points of a purchase that is %s: %s', (_, change, text) => {
  expect(getPointsFormatted({ ...purchase, ...change })?.text).toBe(text);
});

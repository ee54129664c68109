import type { CryptoQuote } from './endpoints';
import { toRenewalRequest, toReviewParams } from './orderReview';

const coins = { currency: 'BTC', type: 'CRYPTOCURRENCY' } as const;
const money = { currency: 'USD', type: 'POCKET' } as const;

const quote = (isSell: boolean): CryptoQuote => ({
  quote_id: 'quote',
  total_amount: isSell ? 9.9 : 10,
  subtotal_amount: isSell ? 10 : 9.9,
  total_fees: 0.1,
  exchange_rate_usd: 70_000,
  expires_at: '2031-05-04T12:00:00.000Z',
  recurring_window: '',
  source: isSell
    ? { ...coins, source_id: 'account', amount: 0.0145 }
    : { ...money, source_id: 'checking' },
  destination: isSell
    ? { ...money, destination_id: 'checking' }
    : { ...coins, destination_id: 'account' },
});

test.each([
  ['a buy', { isSell: false }, { amount: 10, currency: 'USD' }],
  ['a sale for dollars', { isSell: true }, { amount: 10, currency: 'USD' }],
  ['all that there is', { isSell: true, isSellAll: true }, { amount: 0.0145, currency: 'BTC' }],
])('a new price for %s is asked for as the first one was', (_, order, expected) => {
  const review = { ...toReviewParams(quote(order.isSell), order.isSell), ...order };
  const request = toRenewalRequest(review);
  expect(request).toMatchObject({
    ...expected,
    source: { currency: order.isSell ? 'BTC' : 'USD', source_id: 'checking' },
    destination: { destination_id: 'checking' },
  });
});

test('what a quote leaves out counts as none', () => {
  expect(toReviewParams(quote(false), false)).toMatchObject({
    sourceAmount: 0,
    destinationAmount: 0,
  });
});

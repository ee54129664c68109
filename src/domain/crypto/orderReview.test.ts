import type { CryptoQuote } from './endpoints';
import { fitInto, toRenewalRequest, toReviewParams } from './orderReview';

const coins = { currency: 'BTC', type: 'CRYPTOCURRENCY' } as const;
const money = { currency: 'USD', type: 'POCKET' } as const;

/** The fee comes on top, and nothing says how many coins there are. */
const quote = (isSell: boolean): CryptoQuote => ({
  quote_id: 'quote',
  total_amount: isSell ? 9.9 : 10.1,
  subtotal_amount: 10,
  total_fees: 0.1,
  exchange_rate_usd: 70_000,
  expires_at: '2031-05-04T12:00:00.000Z',
  recurring_window: '',
  source: isSell ? { ...coins, source_id: 'account' } : { ...money, source_id: 'checking' },
  destination: isSell
    ? { ...money, destination_id: 'checking' }
    : { ...coins, destination_id: 'account' },
});

test.each([
  ['a buy', false, { amount: 10 }, { amount: 10, currency: 'USD' }],
  ['a sale for dollars', true, { amount: 10 }, { amount: 10, currency: 'USD' }],
  ['all that there is', true, { amount: 0, quantity: 0.0145 }, { amount: 0.0145, currency: 'BTC' }],
])('a new price for %s is asked for as the first one was', (_, isSell, asked, expected) => {
  const request = toRenewalRequest({ ...toReviewParams(quote(isSell), isSell), isSell, asked });
  expect(request).toMatchObject({
    ...expected,
    source: { currency: isSell ? 'BTC' : 'USD', source_id: 'checking' },
    destination: { destination_id: 'checking' },
  });
});

test.each([
  ['on top of it', 50.5, 24.5],
  ['part of it', 50, 25],
])('what a card’s bank allows covers the fee, where that is %s', (_, totalCost, amount) => {
  expect(fitInto(25, { asked: { amount: 50 }, totalCost })).toEqual({ amount });
});

test('what a quote leaves out counts as none', () => {
  expect(toReviewParams(quote(false), false)).toMatchObject({
    sourceAmount: 0,
    destinationAmount: 0,
  });
});

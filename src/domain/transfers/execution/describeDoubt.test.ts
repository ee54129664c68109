import { describeDoubt } from './describeDoubt';
import type { Doubt } from './doubts';
import type { Trail } from './paymentKinds';

const cents = 25_00;
const stake = { cents, symbol: 'VLT', isSell: false };
const coins = { type: 'crypto-order', cryptoId: '', ...stake } as const;
const shares = { type: 'invest-order', accountId: '', ...stake } as const;
const inPocket = { cents, pocketId: '', isMoneyOut: true };

test.each<[string, Trail, Doubt['ending'], RegExp]>([
  ['to be claimed', { type: 'pocket-to-person', ...inPocket }, 'made', / PM was sent\.$/],
  [
    'for a bill that may leave weeks later',
    { type: 'bill-payment', ...inPocket },
    'made',
    /sent\.$/,
  ],
  ['between pockets', { type: 'pocket-to-pocket', ...inPocket }, 'made', /went through\.$/],
  ['for coins', coins, 'made', /went through\.$/],
  ['for the first coins', { ...coins, isRepeated: true }, 'made', /went .* recurring buys: this/],
  [
    'for the first shares',
    { ...shares, isRepeated: true },
    'waiting',
    /way\. .* investments: this/,
  ],
  ['that was called off', { ...shares, isRepeated: true }, 'canceled', /was canceled\.$/],
])('of a payment %s no more is said than is known', (_, trail, ending, text) => {
  const since = new Date(2030, 0, 1, 15).getTime();
  expect(describeDoubt({ amount: 25, payee: 'Carmen', trail, since, ending })).toMatch(text);
});

import { createStore } from '@/core/store/createStore';
import { lookForTraces } from './lookForTraces';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
beforeEach(() => jest.useFakeTimers());

test.each([
  ['a payment', { amount: 42 }, 'made'],
  ['a payment that is written with a minus', { amount: -42 }, 'made'],
  ['a payment that has failed since', { amount: 42, status: 'FAILED' }, 'not seen'],
  ['a purchase for as much', { amount: 42, type: 'PURCHASE' }, 'not seen'],
])('%s in the card’s activity after a lost reply', async (_, transaction, sighting) => {
  const sentAt = Date.parse('2026-07-01T12:00:00Z');
  const transaction_date = '2026-07-01T12:00:01Z';
  const row = { transaction_id: 'one', type: 'PAYMENT', status: 'PENDING', transaction_date };
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ transactions: [{ ...row, ...transaction }] }));
  const trail = { type: 'credit-card-payment', creditCardAccountId: 'card', cents: 42_00 } as const;
  const looking = lookForTraces(createStore(), trail, { sentAt }, [0]);
  await jest.advanceTimersByTimeAsync(1000);
  expect(await looking).toBe(sighting);
});

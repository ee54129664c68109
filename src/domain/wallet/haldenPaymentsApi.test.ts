import { createStore } from '@/core/store/createStore';
import { haldenPaymentsApi } from './haldenPaymentsApi';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

test.each([
  ['repeats its cursor', 'second'],
  ['has an empty cursor', ''],
  ['has none', undefined],
])('no more payments are asked for after a page that %s', async (_, last) => {
  const asked: (string | null)[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const cursor = new URL((input as Request).url).searchParams.get('cursor');
    asked.push(cursor);
    return Response.json({ payments: { data: [], cursor: cursor ? last : 'second' } });
  });
  const { dispatch } = createStore();
  const { initiate } = haldenPaymentsApi.endpoints.getCardTransactions;
  const list = { wallet_id: 'wallet' };
  await dispatch(initiate(list));
  for (let page = 0; page < 2; page += 1) await dispatch(initiate(list, { direction: 'forward' }));
  expect(asked).toEqual([null, 'second']);
});

import { createStore } from '@/core/store/createStore';
import { haldenWirelessApi } from './wirelessApi';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/networkState', () => ({ getNetworkState: async () => ({}) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['whose reply is lost', true],
  ['that is accepted', false],
])('an order for a plan %s is known by the plan, also if that shows late', async (_, isLost) => {
  let orders = 0;
  let reads = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    if ((input as Request).method === 'POST') {
      orders += 1;
      if (isLost) throw new TypeError('Failed to fetch');
      return new Response('{}');
    }
    reads += 1;
    return reads > 2
      ? Response.json({ wireless_id: 'line', status: 'active' })
      : Response.json({}, { status: 404 });
  });
  const { createSubscription } = haldenWirelessApi.endpoints;
  const purchase = createStore().dispatch(createSubscription.initiate({ wirelessId: 'line' }));
  await jest.advanceTimersByTimeAsync(5000);
  expect((await purchase).error).toBeUndefined();
  expect({ orders, isThere: reads > 2 }).toEqual({ orders: 1, isThere: true });
});

test('a number to keep is taken at once, though there is no plan yet that would show it', async () => {
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (input) =>
      Response.json({}, { status: (input as Request).method === 'POST' ? 200 : 404 }),
    );
  const { createPorting } = haldenWirelessApi.endpoints;
  const number = { phoneNumber: '+14795550148', donorProvider: 'ace' };
  const onEnd = jest.fn();
  void createStore()
    .dispatch(createPorting.initiate({ wirelessId: 'line', ...number }))
    .then(onEnd);
  await jest.advanceTimersByTimeAsync(100);
  expect(onEnd).toHaveBeenCalledWith({ data: {} });
});

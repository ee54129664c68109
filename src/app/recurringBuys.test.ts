import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import { type AppStore, createStore } from '@/core/store/createStore';
import { cryptoOrdersApi } from '@/domain/crypto/cryptoOrdersApi';
import { investOrdersApi } from '@/domain/invest/investOrdersApi';
import { getNetworkState } from '@/platform/networkState';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/networkState', () => ({ getNetworkState: jest.fn(async () => ({})) }));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));

const untracked = { track: false };
const coins = {
  pocket_id: 'checking',
  target_currency: 'BTC',
  purchase_amount: 10,
  frequency: 'WEEKLY',
  start_date: '2027-01-04',
  has_begun: false,
} as const;
const shares = {
  account_id: 'account',
  pocket_id: 'checking',
  user_id: 'me',
  symbol: 'GRV',
  amount: 10,
  frequency: 'WEEKLY',
  side: 'BUY',
  type: 'MARKET',
} as const;

type Plan = [name: string, plan: object, setUp: (store: AppStore) => Promise<{ error?: unknown }>];
const PLANS: Plan[] = [
  [
    'coins',
    coins,
    ({ dispatch }) =>
      dispatch(cryptoOrdersApi.endpoints.createCryptoRecurringOrder.initiate(coins, untracked)),
  ],
  [
    'shares',
    shares,
    ({ dispatch }) =>
      dispatch(investOrdersApi.endpoints.createInvestRecurringOrder.initiate(shares, untracked)),
  ],
];

test.each(PLANS)(
  '%s aren’t bought regularly twice where the first plan was listed late, and the network was gone meanwhile',
  async (...[, plan, setUp]) => {
    jest.useFakeTimers();
    const listed: object[] = [];
    let sent = 0;
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
      if ((request as Request).method !== 'POST') {
        return Response.json({ recurring_orders: [...listed] });
      }
      sent += 1;
      throw new TypeError('Network request failed');
    });
    const store = createStore();
    const send = async () => {
      const reply = setUp(store);
      await jest.runAllTimersAsync();
      return reply;
    };
    expect(isReplyLost((await send()).error)).toBe(true);
    listed.push({ ...plan, id: 'plan', recurring_order_id: 'plan', status: 'ACTIVE' });
    jest.mocked(getNetworkState).mockResolvedValueOnce({ isConnected: false });
    expect(isNotSent((await send()).error)).toBe(true);
    expect((await send()).error).toBeUndefined();
    expect(sent).toBe(1);
  },
);

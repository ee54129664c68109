import AsyncStorage from '@react-native-async-storage/async-storage';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { pocketAccount } from '@/domain/banking/accountsForTests';
import type { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { createPaymentDesk } from '@/domain/transfers/execution/createPaymentDesk';
import { redemptionPayment } from './redemptionPayment';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/networkState', () => ({
  getNetworkState: async () => ({ isConnected: true }),
}));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));
jest.mock('@/platform/secureStorage/secureStorage');
jest.mock('@/core/time/delay', () => ({
  ...jest.requireActual('@/core/time/delay'),
  delay: async () => {},
}));

const pocket = pocketAccount() as PocketTransferAccount;

/** Redeems each key once, and loses so many of its replies. */
function openPointsService({ repliesLost }: { repliesLost: number }) {
  const made = new Map<string, number>();
  let lost = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.method !== 'POST') {
      const entries = [...made].map(([entry_id, points]) => ({
        entry_id,
        entry_type: 'REDEEM',
        entry_amount: -points,
        created_ts: new Date().toISOString(),
        client_display: {},
      }));
      return Response.json({ entries });
    }
    const { idempotency_key, points } = await request.json();
    made.set(idempotency_key, points);
    lost += 1;
    if (lost <= repliesLost) throw new TypeError('Network request failed');
    return Response.json({});
  });
  return made;
}

beforeEach(() => AsyncStorage.clear());
afterEach(() => jest.restoreAllMocks());

test.each([
  ['at once', 0],
  ['when asked again', 1],
  ['never, but the ledger tells', 9],
])('points are redeemed once, whole, where the reply comes %s', async (_, repliesLost) => {
  const store = createStore();
  vantuStore.setStore(store);
  store.dispatch(updateUserId('me'));
  const made = openPointsService({ repliesLost });
  await createPaymentDesk(store).pay(redemptionPayment(store.dispatch, { dollars: 8.2, pocket }));
  expect([...made.values()]).toEqual([820]);
});

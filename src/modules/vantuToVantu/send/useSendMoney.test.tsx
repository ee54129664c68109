import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import type { VantuToVantuStatus } from '@/domain/vantuToVantu/endpoints';
import type { VantuToVantuTransferParams } from './getVantuToVantuTransferParams';
import { type SendMoney, useSendMoney } from './useSendMoney';

const mockTell = jest.fn();
jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));
jest.mock('./useSendEndings', () => ({ useSendEndings: () => mockTell }));

const transfer: VantuToVantuTransferParams = {
  transferType: 'INTERNAL_SEND',
  amount: 20,
  senderPocketId: 'checking',
  senderUserId: 'me',
  recipientUsername: 'bob',
  recipientFirstName: 'Bob',
};
const payment = { userId: 'me', vantuToVantuId: 'payment', transfer };
const HELD = 'MOVE_FUND_VERIFICATION_REQUIRED';
const SENT = { vantu_to_vantu_id: 'payment', status: 'EXTERNAL_MOVE_FUND_IN_PROGRESS' };

/** Nothing is answered until a test says with what. */
function openBank() {
  jest.useFakeTimers();
  void AsyncStorage.clear();
  mockTell.mockClear();
  const bank = {
    keys: [] as string[],
    reply: undefined as (() => Response) | undefined,
    /** Read in turn; the last one stays. */
    statuses: [] as (VantuToVantuStatus | undefined)[],
  };
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.method !== 'POST') {
      const status = bank.statuses.length > 1 ? bank.statuses.shift() : bank.statuses[0];
      return Response.json({ status }, { status: status ? 200 : 400 });
    }
    bank.keys.push((await request.json()).idempotency_key);
    if (!bank.reply) throw new TypeError('Network request failed');
    return bank.reply();
  });
  const store = createStore();
  vantuStore.setStore(store);
  store.dispatch(updateUserId('me'));
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  async function openScreen() {
    const { result } = await renderHook(() => useSendMoney('Bob', () => {}), { wrapper });
    return (action: (money: SendMoney) => unknown = ({ send }) => send(transfer)) =>
      act(async () => {
        action(result.current);
        await jest.advanceTimersByTimeAsync(30_000);
      });
  }
  const endings = () => mockTell.mock.calls.map(([, ending]) => ending);
  const signInAsAnother = () => store.dispatch(updateUserId('another'));
  return {
    bank,
    openScreen,
    endings,
    signInAsAnother,
    modal: () => store.getState().app.errorModal,
  };
}

test.each<[VantuToVantuStatus, string]>([
  ['EXTERNAL_MOVE_FUND_IN_PROGRESS', 'sent'],
  ['MOVE_FUND_FAILED', 'failed'],
])(
  'whoever comes back after nobody knew pays once, and hears that it is now %s',
  async (...row) => {
    const [status, ending] = row;
    const { bank, openScreen, endings } = openBank();
    await (await openScreen())();
    bank.reply = () => Response.json(SENT);
    bank.statuses = [status];
    await (await openScreen())();
    expect([new Set(bank.keys).size, endings()]).toEqual([1, [ending]]);

    await (await openScreen())();
    expect(new Set(bank.keys).size).toBe(2);
  },
);

test('whoever was told that the earlier try arrived can then pay a second time', async () => {
  const { bank, openScreen, modal } = openBank();
  const send = await openScreen();
  await send();
  bank.reply = () => Response.json({ type: 'IDEMPOTENCY_KEY_REUSED' }, { status: 422 });
  await send();
  expect([new Set(bank.keys).size, modal().headerText]).toEqual([
    1,
    'We already have this payment',
  ]);
  await send();
  expect(new Set(bank.keys).size).toBe(2);
});

test.each<[VantuToVantuStatus | undefined, string]>([
  ['MOVE_FUND_FAILED', 'canceled'],
  ['MOVE_FUND_COMPLETED', 'sent'],
  [HELD, 'not canceled'],
  [undefined, 'unknown'],
])('a cancel without a reply is followed by a look, and %s means "%s"', async (status, ending) => {
  const { bank, openScreen, endings, modal } = openBank();
  bank.statuses = [HELD, status];
  await (await openScreen())(({ cancel }) => cancel(payment));
  expect([endings(), modal().isVisible]).toEqual([[ending], false]);
});

test('whoever signs in while a payment is followed hears nothing of it', async () => {
  const { bank, openScreen, endings, signInAsAnother } = openBank();
  bank.reply = () => Response.json({ ...SENT, status: 'MOVE_FUND_IN_PROGRESS' });
  await (await openScreen())(({ send }) => {
    void send(transfer);
    setTimeout(signInAsAnother, 1000);
  });
  expect(endings()).toEqual([]);
});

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
    sends: 0,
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
    bank.sends += 1;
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

test('while nobody knows what became of a payment, nothing more is sent, whoever comes back', async () => {
  const { bank, openScreen, endings, modal } = openBank();
  await (await openScreen())();
  bank.reply = () => Response.json(SENT);
  await (await openScreen())();
  expect([bank.sends, endings(), modal().isVisible]).toEqual([1, [], true]);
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

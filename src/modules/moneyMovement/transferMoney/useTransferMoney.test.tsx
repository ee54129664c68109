import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { cardAccount, pocketAccount } from '@/domain/banking/accountsForTests';
import { DEFAULT_RECURRING_TRANSFER_STATE } from '@/domain/transfers/recurringTransfers';
import { useTransferMoney } from './useTransferMoney';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));
beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
});

const push = {
  fromAccount: pocketAccount(),
  toAccount: cardAccount(),
  amount: 40,
  recurringTransfer: DEFAULT_RECURRING_TRANSFER_STATE,
  idempotencyKey: 'screen',
  check: 'as often as asked' as const,
};
const stepUp = {
  type: 'STEP_UP_REQUIRED',
  verification_type: 'CUSTOMER_VERIFICATION_SMS',
  debit_oct_out_id: 'push',
};

type Options = Partial<Parameters<typeof useTransferMoney>[0]>;

async function confirm(options: Options, status = 200, reply = {}) {
  const fetch = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json(reply, { status }));
  fetch.mockClear();
  const store = createStore();
  vantuStore.setStore(store);
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const handlers = { closeSheet: jest.fn(), onMoved: jest.fn() };
  const { result } = await renderHook(
    () => useTransferMoney({ transfer: push, rules: { allow: true }, ...handlers, ...options }),
    { wrapper },
  );
  const press = () =>
    act(async () => {
      result.current.confirm();
      await jest.advanceTimersByTimeAsync(100);
    });
  await press();
  const sent = () =>
    fetch.mock.calls.filter(([request]) => (request as Request).method === 'POST').length;
  const modal = () => store.getState().app.errorModal;
  return { result, press, modal, sent, ...handlers };
}

test.each<[string, Options, boolean]>([
  ['without a destination', { transfer: undefined }, false],
  ['that a rule refuses', { rules: { allow: false, reason: 'Why', display: true } }, true],
  ['for a reason of our own', { rules: { allow: false, reason: 'Why', display: false } }, false],
])('a transfer %s is never sent', async (_, options, tellsReason) => {
  const { modal, sent, closeSheet } = await confirm(options);
  expect([sent(), modal().isVisible, closeSheet.mock.calls.length]).toEqual([0, true, 1]);
  expect(modal().subheaderText === 'Why').toBe(tellsReason);
});

test.each([
  [402, { type: 'INSUFFICIENT_FUNDS' }, 'Your card doesn’t hold that much'],
  [402, { type: 'CHECKOUT_NETWORK_DECLINE' }, 'Your card was declined'],
  [402, { type: 'PARTIAL_AUTH_DECLINE' }, 'Your money hasn’t moved'],
  [403, { ...stepUp, debit_oct_out_id: '' }, 'Your money hasn’t moved'],
  [403, { ...stepUp, verification_type: 'LAST_FOUR_SSN' }, 'Your money hasn’t moved'],
])('the refusal %i %j reads "%s"', async (status, reply, header) => {
  const { result, modal, onMoved } = await confirm({}, status, reply);
  expect(modal()).toMatchObject({ isVisible: true, headerText: header });
  expect([result.current.stepUp.push, onMoved.mock.calls]).toEqual([undefined, []]);
});

test('a push that waits for a code has not moved, and isn’t sent again by another press', async () => {
  const { result, press, modal, sent, onMoved } = await confirm({}, 403, stepUp);
  await press();
  expect([sent(), modal().isVisible, onMoved.mock.calls]).toEqual([1, false, []]);

  await act(async () => result.current.stepUp.onEnd(true));
  await press();
  expect([sent(), onMoved.mock.calls]).toEqual([1, [[push, 'pocket-to-debit-card']]]);
});

test('a screen that fails to leave after a success neither reports a failure nor sends again', async () => {
  const onMoved = () => {
    throw new Error('No such screen');
  };
  const { press, modal, sent } = await confirm({ onMoved });
  await press();
  expect([sent(), modal().isVisible]).toEqual([1, false]);
});

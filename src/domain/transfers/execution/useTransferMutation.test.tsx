import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { cardAccount, pocketAccount } from '@/domain/banking/accountsForTests';
import { DEFAULT_RECURRING_TRANSFER_STATE } from '../recurringTransfers';
import { useTransferMutation } from './useTransferMutation';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));

beforeAll(() => vantuStore.setStore(createStore()));
beforeEach(() => jest.useFakeTimers());

const funding = {
  fromAccount: cardAccount(),
  toAccount: pocketAccount(),
  amount: 50,
  recurringTransfer: DEFAULT_RECURRING_TRANSFER_STATE,
  idempotencyKey: 'screen',
  check: 'as often as asked' as const,
};
const CARD_PAGE = 'https://bank.example/confirm';

async function openScreen(reply: object, status = 200) {
  let sent = 0;
  await AsyncStorage.clear();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    if ((input as Request).method === 'POST') sent += 1;
    return Response.json(reply, { status });
  });
  const store = createStore();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = await renderHook(() => useTransferMutation(), { wrapper });
  const handlers = { onSuccess: jest.fn(), onError: jest.fn(), onDebitPending: jest.fn() };
  return { result, handlers, sent: () => sent };
}

test('two presses at once send one transfer', async () => {
  const { result, handlers, sent } = await openScreen({ funding_response: 'approved' });
  const press = () => result.current.executeTransfer({ ...funding, ...handlers });
  await act(async () => {
    await Promise.all([press(), press()]);
  });
  expect([sent(), handlers.onSuccess.mock.calls]).toEqual([1, [['debit-card-to-pocket']]]);
  expect(result.current.isMutationLoading).toBe(false);

  await act(press);
  expect(sent()).toBe(2);
});

test('a screen that fails to show a success doesn’t turn it into a failure', async () => {
  const { result, handlers } = await openScreen({ funding_response: 'approved' });
  handlers.onSuccess.mockImplementation(() => {
    throw new Error('No such screen');
  });
  await act(() => result.current.executeTransfer({ ...funding, ...handlers }));
  expect(handlers.onError).not.toHaveBeenCalled();
});

test.each([
  [CARD_PAGE, true, 'onDebitPending'],
  ['', true, 'onError'],
  [CARD_PAGE, false, 'onError'],
] as const)(
  'money that waits for the card’s bank at "%s", followed up: %s, ends in %s',
  async (redirect_url, isFollowedUp, expected) => {
    const { result, handlers } = await openScreen({ funding_response: 'pending', redirect_url });
    const { onDebitPending, ...others } = handlers;
    await act(() =>
      result.current.executeTransfer({ ...funding, ...(isFollowedUp ? handlers : others) }),
    );
    const called = Object.entries(handlers).filter(([, handler]) => handler.mock.calls.length > 0);
    expect(called.map(([name]) => name)).toEqual([expected]);
    if (expected === 'onDebitPending') expect(onDebitPending).toHaveBeenCalledWith(CARD_PAGE);
  },
);

test('a card that pays a loan gives a payment to watch, not a success', async () => {
  const { result, handlers } = await openScreen({ debit_card_payment_id: 'payment' });
  const onDebitSuccess = jest.fn();
  const toAccount = pocketAccount({ pocket_id: 'loan', type: 'PosLoan' });
  await act(() =>
    result.current.executeTransfer({ ...funding, toAccount, ...handlers, onDebitSuccess }),
  );
  expect(onDebitSuccess).toHaveBeenCalledWith('payment');
  expect(handlers.onSuccess).not.toHaveBeenCalled();
});

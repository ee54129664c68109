/*
 * Drives useAddMoney through a real store with a faked network, and checks what is sent and what
 * the customer is then shown. Each test opens a screen with a chosen server reply and rules
 * verdict, presses confirm, and compares the recorded requests, the handlers' calls and the error
 * modal.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { cardAccount, pocketAccount } from '@/domain/banking/accountsForTests';
import { DEFAULT_RECURRING_TRANSFER_STATE } from '@/domain/transfers/recurringTransfers';
import type { TransferRuleResult } from '@/domain/transfers/rules/runRules';
import { useAddMoney } from './useAddMoney';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: jest.fn() }),
}));
// Timers are faked before the hook renders, so that those it starts obey the test's clock. Storage
// is emptied so that nothing saved by one test reaches the next.
beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
});

const transfer = {
  fromAccount: cardAccount(),
  toAccount: pocketAccount(),
  amount: 50,
  recurringTransfer: DEFAULT_RECURRING_TRANSFER_STATE,
  idempotencyKey: 'screen',
  check: 'as often as asked' as const,
};

async function openScreen(
  reply: object,
  status = 200,
  rules: TransferRuleResult = { allow: true },
) {
  const sent: object[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    // Reads get an empty list and aren't recorded, so `sent` counts posted requests alone.
    if (request.method !== 'POST') return Response.json({ transactions: [] });
    sent.push(await request.json());
    return Response.json(reply, { status });
  });
  const store = createStore();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const handlers = {
    openSheet: jest.fn(),
    closeSheet: jest.fn(),
    clearAmount: jest.fn(),
    onAdded: jest.fn(),
  };
  const { result } = await renderHook(
    () => useAddMoney({ transfer, rules, product: 'Cash', ...handlers }),
    { wrapper },
  );
  // The confirmation isn't awaited, because it may be waiting for timers that move only with the
  // next line. Advancing them by 100 ms inside act lets the state settle before the test looks.
  const press = () =>
    act(async () => {
      void result.current.confirm();
      await jest.advanceTimersByTimeAsync(100);
    });
  // errorModal is a function so that it reads the store when asked, after the presses.
  return { result, press, sent, handlers, errorModal: () => store.getState().app.errorModal };
}

test('a press while the sheet closes after a success adds nothing more', async () => {
  const { press, sent, handlers } = await openScreen({ funding_response: 'approved' });
  await press();
  await press();
  // Two presses, yet one request and one call of onAdded.
  expect([sent.length, handlers.onAdded.mock.calls.length]).toEqual([1, 1]);
});

test('what the rules refuse is never sent', async () => {
  const rules = { allow: false, reason: 'Too much for this card', display: true } as const;
  const { press, sent, errorModal } = await openScreen({}, 200, rules);
  await press();
  expect([sent.length, errorModal().subheaderText]).toEqual([0, 'Too much for this card']);
});

test('a part that the card’s bank allows is a question, not an error', async () => {
  // The customer asked for 50 and the bank allows 20, which comes back as status 402.
  const part = { type: 'PARTIAL_AUTH_DECLINE', amount: 20, debit_card_funding_id: 'part' };
  const { result, press, handlers, errorModal } = await openScreen(part, 402);
  await press();
  expect(errorModal().isVisible).toBe(false);
  expect(result.current.partialDebit).toMatchObject({ isVisible: true, amount: 20 });

  // Closing the question leads back to the sheet with the amount kept, so another source can be
  // tried without typing it again.
  await act(async () => result.current.partialDebit.onClosePress());
  expect(result.current.partialDebit.isVisible).toBe(false);
  expect(handlers.openSheet).toHaveBeenCalledTimes(1);
  expect(handlers.clearAmount).not.toHaveBeenCalled();
});

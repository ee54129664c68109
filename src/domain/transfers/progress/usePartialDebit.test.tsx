import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { cardAccount, pocketAccount } from '@/domain/banking/accountsForTests';
import { DEFAULT_RECURRING_TRANSFER_STATE } from '../recurringTransfers';
import { usePartialDebit } from './usePartialDebit';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
beforeEach(() => jest.useFakeTimers());

const transfer = {
  fromAccount: cardAccount(),
  toAccount: pocketAccount(),
  amount: 50,
  recurringTransfer: DEFAULT_RECURRING_TRANSFER_STATE,
  check: 'as often as asked' as const,
};

test('a part whose reply got lost is looked up, and two presses take it once', async () => {
  const sent: object[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.method === 'POST') {
      sent.push(await request.json());
      throw new TypeError('Network request failed');
    }
    const rows = sent.map((_, index) => ({ trn_id: `${index}`, amount: 20, is_debit: false }));
    return Response.json({ transactions: rows });
  });
  const store = createStore();
  vantuStore.setStore(store);
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = await renderHook(usePartialDebit, { wrapper });
  const part = { amount: 20, debitCardFundingId: 'part', whole: transfer };
  await act(async () => {
    const { capture } = result.current;
    const presses = Promise.all([capture(part), capture(part)]);
    await jest.runAllTimersAsync();
    expect(await presses).toEqual([true, false]);
  });
  expect(sent).toEqual([
    {
      command_name: 'DEBIT_CARD_TO_POCKET_CAPTURE_PARTIAL',
      debit_card_funding_id: 'part',
      capture: true,
    },
  ]);
});

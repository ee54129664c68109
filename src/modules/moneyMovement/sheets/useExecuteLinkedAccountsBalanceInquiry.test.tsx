import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { makeLinkedAccount } from '@/domain/banking/accountsForTests';
import { useExecuteLinkedAccountsBalanceInquiry } from './useExecuteLinkedAccountsBalanceInquiry';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

test('all banks are asked at once and only once, and one that fails costs only its balance', async () => {
  jest.useFakeTimers();
  const asked: string[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.method !== 'POST') {
      return Response.json(
        ['slow', 'quick'].map((id) => makeLinkedAccount({ linked_account_id: id })),
      );
    }
    const { linked_account_id } = await request.json();
    asked.push(linked_account_id);
    if (linked_account_id === 'quick') return Response.json({ balance: 70 });
    await new Promise((resolve) => setTimeout(resolve, 5000));
    return Response.json({}, { status: 422 });
  });
  const store = createStore();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = await renderHook(
    () => useExecuteLinkedAccountsBalanceInquiry({ skip: false }),
    { wrapper },
  );
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect([asked, result.current.isLoading]).toEqual([['slow', 'quick'], true]);

  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current).toEqual({ isLoading: false, results: new Map([['quick', 70]]) });
  expect([asked.length, store.getState().app.errorModal.isVisible]).toEqual([2, false]);
});

import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import * as reading from '@/core/api/readChanged';
import * as enrollments from '@/core/enrollments/enrollmentSelectors';
import { createStore } from '@/core/store/createStore';
import { selectReplaceCardTimestamp, updateReplaceCardTimestamp } from '@/domain/wallet/tamloSlice';
import { useRefreshCardDetailsWalletQueries } from './useRefreshCardDetailsWalletQueries';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['with a wallet', true, 1],
  ['without one', false, 0],
])('the cards of a customer %s, after one was replaced', async (_, isWalletUser, times) => {
  jest.spyOn(enrollments, 'selectIsWalletUser').mockReturnValue(isWalletUser);
  const read = jest.spyOn(reading, 'readChanged').mockResolvedValue(undefined);
  const store = createStore();
  store.dispatch(updateReplaceCardTimestamp(Date.now()));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );

  const { rerender } = await renderHook(() => useRefreshCardDetailsWalletQueries(), { wrapper });
  await act(() => rerender(undefined));
  expect(read).toHaveBeenCalledTimes(times);
  expect(selectReplaceCardTimestamp(store.getState()) === undefined).toBe(isWalletUser);
});

import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import * as invalidation from '@/core/api/invalidateTags';
import * as enrollments from '@/core/enrollments/enrollmentSelectors';
import { createStore } from '@/core/store/createStore';
import { selectReplaceCardTimestamp, updateReplaceCardTimestamp } from '@/domain/wallet/tamloSlice';
import { useRefreshCardDetailsWalletQueries } from './useRefreshCardDetailsWalletQueries';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['just now', 2000, true, [2000]],
  ['a while ago', 60_000, true, [0]],
  ['without a wallet', 2000, false, []],
])('a card replaced %s', async (_, elapsed, isWalletUser, delays) => {
  jest.spyOn(enrollments, 'selectIsWalletUser').mockReturnValue(isWalletUser);
  const refresh = jest
    .spyOn(invalidation, 'invalidateHaldenTagsWithDelay')
    .mockResolvedValue(undefined);
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now);
  const store = createStore();
  store.dispatch(updateReplaceCardTimestamp(now - elapsed));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );

  const { rerender } = await renderHook(() => useRefreshCardDetailsWalletQueries(), { wrapper });
  await act(() => rerender(undefined));
  expect(refresh.mock.calls.map(([, , delay]) => delay)).toEqual(delays);
  expect(selectReplaceCardTimestamp(store.getState()) === undefined).toBe(isWalletUser);
});

/*
 * Runs the deposit hook against a desk that accepts the check, and tests when the verdict's page
 * opens. With isNew the hook waits 1000 ms, shows the check mark and waits another 1000 ms, so
 * nothing is dispatched before 2000 ms have passed. The earlier form opens the page at once and
 * never celebrates.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import type { Check } from '@/domain/checkDeposit/createCheckDesk';
import type { RdcSession } from '@/domain/checkDeposit/endpoints';
import { useDepositCheck } from './useDepositCheck';

const mockDispatch = jest.fn();
const mockCelebrate = jest.fn();
// Jest lifts these calls above the imports, and lets a factory refer to outer variables only if
// their names start with "mock".
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ dispatch: mockDispatch }),
  usePreventRemove: () => {},
}));
jest.mock('@/core/dialogs/useSuccessModal', () => ({
  useSuccessModal: () => ({ show: mockCelebrate }),
}));
jest.mock('@/domain/checkDeposit/createCheckDesk', () => ({
  createCheckDesk: () => ({ deposit: async () => ({ processedState: 'PROCESSED_OK' }) }),
}));

const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={createStore()}>{children}</Provider>
);

beforeEach(() => jest.clearAllMocks());

test.each([
  ['after a check mark', true, 0, 1],
  ['at once in the earlier form', false, 1, 0],
])('the verdict opens %s', async (_, isNew, openedAtOnce, celebrations) => {
  // Microtasks stay real, so promises can settle while the faked clock stands still.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  const { result } = await renderHook(() => useDepositCheck({ isNew, onRefused: () => {} }), {
    wrapper,
  });
  // The void keeps act from waiting for the deposit, whose delays end only when the clock is moved
  // on below.
  await act(async () => void result.current.deposit({} as RdcSession, {} as Check));
  expect(mockDispatch).toHaveBeenCalledTimes(openedAtOnce);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(mockDispatch).toHaveBeenCalledTimes(1);
  expect(mockCelebrate).toHaveBeenCalledTimes(celebrations);
});

import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { updateUserId } from '@/core/store/slices/userSlice';
import { useCanUserViewPoints } from '@/domain/points/useCanUserViewPoints';
import { useCreditCardActivationChecklist } from './useCreditCardActivationChecklist';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/domain/points/useCanUserViewPoints', () => ({ useCanUserViewPoints: jest.fn() }));

afterEach(() => jest.useRealTimers());

test.each([
  ['ends after ten requests', true, 10],
  ['asks for nothing where points are hidden', false, 0],
])('looking for news of the steps %s', async (_, canViewPoints, requests) => {
  jest.useFakeTimers();
  jest.mocked(useCanUserViewPoints).mockReturnValue(canViewPoints);
  const fetched = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ checklists: [] }));
  const store = createStore();
  store.dispatch(updateUserId('me'));
  const { result, unmount } = await renderHook(useCreditCardActivationChecklist, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await act(() => jest.advanceTimersByTimeAsync(100));
  const before = fetched.mock.calls.length;
  await act(() => result.current.startPolling());
  // In steps, between which React renders.
  for (let passed = 0; passed < 40; passed += 1) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }
  expect(fetched.mock.calls.length - before).toBe(requests);
  await unmount();
  store.dispatch(customerLeft());
});

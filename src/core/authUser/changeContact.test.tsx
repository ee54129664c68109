/*
 * Runs waitForEmail against a real store, with fetch stubbed and fake timers, to check that the
 * address and its verified flag must both hold in one reading.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { useWaitForNewContact } from './changeContact';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

test('a new e-mail counts once it shows as verified', async () => {
  jest.useFakeTimers();
  let reads = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    reads += 1;
    // Read 1 gives the old address as verified, read 2 the new one as unverified, and from read 3
    // on both conditions hold.
    return Response.json({
      email: reads === 1 ? 'old@tamlo.example' : 'new@tamlo.example',
      has_verified_email: reads !== 2,
    });
  });
  const store = createStore();
  const { result } = await renderHook(useWaitForNewContact, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  const whenShown = jest.fn();
  await act(async () => {
    void result.current.waitForEmail('me', 'new@tamlo.example').then(() => whenShown(reads));
  });
  // Goes in steps of 50 ms so that promises settle between timers; 2500 ms is 10 polls of 250 ms.
  for (let passed = 0; passed < 2500 && !whenShown.mock.calls.length; passed += 50) {
    await act(() => jest.advanceTimersByTimeAsync(50));
  }
  expect(whenShown.mock.lastCall?.[0]).toBeGreaterThanOrEqual(3);
});

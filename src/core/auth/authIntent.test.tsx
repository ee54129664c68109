/*
 * Mounts the deep-link hook over a kept intent and moves the app to the background and back
 * through a captured `AppState` listener.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { useAuthIntentForDeepLinking, usePersistedAuthIntent } from './authIntent';

test('links know the kept intent, but not while the app is away', async () => {
  let moveApp = (_: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    // Holds on to the hook's own listener, so that the test can report app states itself.
    moveApp = listener as typeof moveApp;
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  AppState.currentState = 'active';
  // Has to be stored before the hook mounts, since mounting starts the first read.
  await usePersistedAuthIntent().persistAuthIntent('claim-offer');

  const { result } = await renderHook(useAuthIntentForDeepLinking);
  expect(result.current).toBe('claim-offer');
  await act(async () => moveApp('background'));
  expect(result.current).toBeUndefined();
  await act(async () => moveApp('active'));
  expect(result.current).toBe('claim-offer');
});

/*
 * Tests the work that goes on beside the app: getting the device fingerprint, reading data anew
 * and logging the network. The tests of the network catch the listeners that a hook registers and
 * then call them by hand, which plays the phone's news in a chosen order. `useReadAgain`
 * dispatches through `vantuStore` but selects through the React context, so its tests put the same
 * store in both places.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { logger } from '@/core/analytics/logger';
import { renewOldReads } from '@/core/api/renewReads';
import { repeatFailedReads } from '@/core/api/repeatFailedReads';
import { signInStatusChanged } from '@/core/signIn/signInStatusSlice';
import { createStore } from '@/core/store/createStore';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { ONE_MIN_IN_MS, ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { getNetworkState, type NetworkState, onNetworkStateChange } from '@/platform/networkState';
import { RnSigmaDevice } from '@/platform/RnSigmaDevice';
import { obtainDeviceFingerprint, useLogNetworkStatus, useReadAgain } from './Startup';

// Between tries the code asks for a pause of a second; here it resolves at once.
jest.mock('@/core/time/delay', () => ({ delay: async () => {} }));
jest.mock('@/platform/networkState');
// The hook hands the result straight to a store's dispatch, which needs an action and would throw
// on undefined.
jest.mock('@/core/api/repeatFailedReads', () => ({
  repeatFailedReads: jest.fn(() => ({ type: 'read' })),
}));
jest.mock('@/core/api/renewReads', () => ({ renewOldReads: jest.fn(() => ({ type: 'read' })) }));

test.each([
  [5, 'token'],
  [6, undefined],
])(
  'after %d failures of the device-risk service the fingerprint is %s',
  async (times, expected) => {
    vantuStore.setStore(createStore());
    const initialize = jest.spyOn(RnSigmaDevice, 'initializeSDK');
    // The spy outlives a row of the table, so the calls and answers of the row before are cleared
    // first.
    initialize.mockReset().mockResolvedValue({ sessionToken: 'token' });
    // These rejections are used up before the token is given: after 5 the sixth try succeeds,
    // after 6 none is left.
    for (let time = 0; time < times; time += 1) initialize.mockRejectedValueOnce(new Error('busy'));
    await obtainDeviceFingerprint();
    expect(selectDeviceFingerprint(vantuStore.store.getState())).toBe(expected);
    // One first try and five repeats make six calls in both rows.
    expect(initialize).toHaveBeenCalledTimes(6);
  },
);

test('the screens under the lock are read anew once it is open, wherever the customer was', async () => {
  jest.useFakeTimers();
  const store = createStore();
  vantuStore.setStore(store);
  jest.mocked(onNetworkStateChange).mockReturnValue(() => {});
  await renderHook(useReadAgain, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => void store.dispatch(signInStatusChanged('locked')));
  await act(async () => jest.advanceTimersByTime(ONE_MIN_IN_MS));
  expect(renewOldReads).not.toHaveBeenCalled();
  // Leaving 'locked' runs the cleanup of the effect, which sets a timer for a second.
  await act(async () => void store.dispatch(signInStatusChanged('signedIn')));
  await act(async () => jest.advanceTimersByTime(ONE_SEC_IN_MS));
  expect(renewOldReads).toHaveBeenCalled();
});

test('whoever opens the app without a network finds up to date what shows once there is one', async () => {
  const store = createStore();
  vantuStore.setStore(store);
  let changeNetwork = (_: NetworkState) => {};
  jest.mocked(onNetworkStateChange).mockImplementation((listener) => {
    changeNetwork = listener;
    return () => {};
  });
  await renderHook(useReadAgain, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  jest.mocked(repeatFailedReads).mockClear();
  // The hook starts out as unreachable, so the first good news already counts as a return.
  changeNetwork({ isInternetReachable: true });
  expect(repeatFailedReads).toHaveBeenCalled();
});

test('only what happens to the network while the app is open is logged', async () => {
  let moveApp = (_: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    moveApp = listener as typeof moveApp;
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  AppState.currentState = 'active';
  let changeNetwork = (_: NetworkState) => {};
  jest.mocked(onNetworkStateChange).mockImplementation((listener) => {
    changeNetwork = listener;
    return () => {};
  });
  // What the app finds when it comes back: still no network, which is noted without a line in the
  // log.
  jest.mocked(getNetworkState).mockResolvedValue({ isInternetReachable: false });
  const lines = jest.spyOn(logger, 'info').mockImplementation(() => {});

  await renderHook(useLogNetworkStatus);
  changeNetwork({ isInternetReachable: true });
  // An unknown state counts as unreachable, which gives the first line.
  changeNetwork({});
  moveApp('background');
  changeNetwork({ isInternetReachable: true });
  changeNetwork({ isInternetReachable: false });
  // Awaited, so that the state just asked for is noted before the next news comes.
  await act(async () => moveApp('active'));
  changeNetwork({ isInternetReachable: false });
  changeNetwork({ isInternetReachable: true });

  expect(lines.mock.calls.map(([text]) => text)).toEqual([
    'App network status is disconnected',
    'App network status is connected',
  ]);
});

/*
 * Checks what counts as use of a page: the web guard runs for twenty faked minutes with one event
 * a minute, and the session must outlast them only if the event shows a person at work. Each row
 * names an event, the properties of its target and whether the session should survive.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { KELVRA_USER_ID_JWT_KEY, PASSCODE_USER_EMAIL_JWT_KEY } from '@/core/session/claims';
import { setSession } from '@/core/session/setSession';
import { fakeToken } from '@/core/session/testing/fakeToken';
import { createStore } from '@/core/store/createStore';
import { selectSessionExists } from '@/core/store/slices/sessionSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { rememberUse } from './lastUse';
import { useGuardWhileAway } from './useGuardWhileAway.web';

jest.mock('@/platform/secureStorage/secureStorage');
jest.mock('@/platform/keychain/legacyKeychain');

const ANNA = {
  [KELVRA_USER_ID_JWT_KEY]: 'anna',
  [PASSCODE_USER_EMAIL_JWT_KEY]: 'anna@tamlo.example',
};

test.each([
  ['a press without a pointer', 'click', {}, true],
  ['moving the focus', 'focusin', { tabIndex: 0 }, true],
  ['news that take the focus', 'focusin', { tabIndex: -1 }, false],
  ['reading on', 'scroll', { scrollHeight: 900, clientHeight: 400 }, true],
  ['a carousel that moves on', 'scroll', { scrollHeight: 200, clientHeight: 200 }, false],
])('%s (%s)', async (_, sign, place, isUse) => {
  // Comes before the hook is rendered, so that its Date.now() and its one-minute interval follow
  // the same faked clock.
  jest.useFakeTimers();
  // The guard's interval disregards signs of use in any other state.
  AppState.currentState = 'active';
  vantuStore.setStore(createStore());
  await setSession(fakeToken(ANNA), 'refresh-token');
  await rememberUse();
  // Stands in for both the document and the event's target, so a listener finds tabIndex or
  // scrollHeight on it.
  const page = Object.assign(new EventTarget(), place);
  Object.assign(globalThis, { document: page, addEventListener() {}, removeEventListener() {} });
  const { unmount } = await renderHook(() => useGuardWhileAway({ isSignedIn: true }), {
    wrapper: ({ children }) => <Provider store={vantuStore.store}>{children}</Provider>,
  });
  for (let minute = 0; minute < 20; minute += 1) {
    page.dispatchEvent(new Event(sign));
    // Each step fires the interval once, and the async form lets the guard's promises settle
    // before the next event.
    await act(() => jest.advanceTimersByTimeAsync(60_000));
  }
  expect(selectSessionExists(vantuStore.store.getState())).toBe(isUse);
  await unmount();
  Object.assign(globalThis, { document: undefined });
  jest.useRealTimers();
});

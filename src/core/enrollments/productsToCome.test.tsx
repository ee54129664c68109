import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { refreshSession } from '@/core/session/getSession';
import type { Session } from '@/core/session/types';
import { signInStatusChanged } from '@/core/signIn/signInStatusSlice';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { updateUserId } from '@/core/store/slices/userSlice';
import type { Enrollments } from './Enrollments';
import { noteProductToCome, productsToComeKey } from './productsToCome';
import { useAwaitProducts, useProductsToCome } from './useProductsToCome';

jest.mock('@/platform/secureStorage/secureStorage');
jest.mock('@/core/session/getSession', () => ({
  getSession: async () => ({ token: { accessToken: 'token' } }),
  refreshSession: jest.fn(),
}));

const FIRST = { id: 'first', display_status: 'ON' } as const;
const SECOND = { id: 'second', display_status: 'ON' } as const;

let store: ReturnType<typeof createStore>;
/** What the customer holds by now, as the next token says, too. */
let enrollments: Enrollments;
let reads: number;

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await AsyncStorage.clear();
  enrollments = { vantu_credit_builder: [FIRST] };
  reads = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    reads += 1;
    return new Response(JSON.stringify({ enrollments }));
  });
  jest.mocked(refreshSession).mockReset();
  jest.mocked(refreshSession).mockImplementation(async () => {
    store.dispatch(updateSession({ enrollments } as Session));
    return { enrollments } as Session;
  });
});
afterEach(() => {
  store.dispatch(customerLeft());
  jest.useRealTimers();
});

/** The app starts, or is loaded anew, with a token from before. */
async function start(userId: string) {
  store = createStore();
  store.dispatch(updateSession({ enrollments: { vantu_credit_builder: [FIRST] } } as Session));
  store.dispatch(updateUserId(userId));
  store.dispatch(signInStatusChanged('signedIn'));
  const { result, unmount } = await renderHook(
    () => {
      useAwaitProducts();
      return useProductsToCome().map(({ product }) => product);
    },
    {
      wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
    },
  );
  /** Gives how often the back end was asked meanwhile. */
  const pass = async (seconds: number) => {
    const before = reads;
    for (let at = 0; at < seconds; at += 1) await act(() => jest.advanceTimersByTimeAsync(1000));
    return reads - before;
  };
  return { toCome: () => result.current, pass, unmount };
}

test('a second account of a product is awaited until the token names it, also after a reload', async () => {
  await noteProductToCome('anna', { product: 'vantu_credit_builder', heldBefore: ['first'] });
  const left = await start('anna');
  expect(await left.pass(4)).toBeGreaterThan(1);
  await left.unmount();

  const { toCome, pass } = await start('anna');
  await pass(2);
  expect(toCome()).toEqual(['vantu_credit_builder']);
  // A new token would take back what a passcode has just allowed, so nobody gets one for nothing.
  expect(refreshSession).not.toHaveBeenCalled();
  enrollments = { vantu_credit_builder: [SECOND, FIRST] };
  await pass(4);
  expect(toCome()).toEqual([]);
  expect(refreshSession).toHaveBeenCalledTimes(1);
  expect(await pass(10)).toBe(0);
});

test('a new account is awaited beside a former one that was closed', async () => {
  const closed = { id: 'former', display_status: 'OFF' } as const;
  enrollments = { vantu_crypto: closed };
  await noteProductToCome('anna', { product: 'vantu_crypto' });
  const { toCome, pass } = await start('anna');
  await pass(5);
  expect(toCome()).toEqual(['vantu_crypto']);
  enrollments = { vantu_crypto: { ...closed, display_status: 'ON' } };
  await pass(5);
  expect(toCome()).toEqual([]);
});

test('a loan that comes under the other key of its kind brings one new token', async () => {
  await noteProductToCome('anna', { product: 'vantu_partner_pos_loan' });
  const { pass } = await start('anna');
  enrollments = { vantu_credit_builder: [FIRST], vantu_pos_loan: SECOND };
  await pass(60);
  expect(refreshSession).toHaveBeenCalledTimes(1);
});

test('what never comes is asked for more and more rarely, and after an hour no more', async () => {
  await noteProductToCome('anna', { product: 'vantu_credit_card' });
  const { pass, unmount } = await start('anna');
  expect(await pass(120)).toBeLessThan(15);
  expect(await pass(600)).toBeLessThanOrEqual(10);
  await pass(48 * 60);
  expect(await pass(300)).toBe(0);
  await unmount();
  expect(await (await start('anna')).pass(5)).toBe(0);
});

test('nobody else on the device waits for it, nor does the app once they are signed out', async () => {
  await noteProductToCome('anna', { product: 'vantu_credit_card' });
  expect(await (await start('ben')).pass(5)).toBe(0);
  const { pass } = await start('anna');
  await pass(2);
  await act(() => store.dispatch(customerLeft()));
  expect(await pass(5)).toBe(0);
});

test('what another tab has opened is awaited once the customer comes back to this one', async () => {
  let moveApp = (_: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    moveApp = listener as typeof moveApp;
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  const { pass } = await start('anna');
  await act(() => moveApp('background'));
  // By another tab's app, of which this one hears nothing.
  const noted = { vantu_credit_card: { since: Date.now() } };
  await AsyncStorage.setItem(productsToComeKey('anna'), JSON.stringify(noted));
  expect(await pass(5)).toBe(0);
  await act(() => moveApp('active'));
  expect(await pass(5)).toBeGreaterThan(1);
});

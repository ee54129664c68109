/*
 * Runs the hook against a store with a faked session refresh and a faked enrollment response, and
 * counts how often a new token is asked for. The session starts out naming only checking, while
 * the response is whatever the test says the customer holds; a gap between the two is what sets
 * off a refresh. Timers are fake, so time passes only where a test advances it.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { renewOldReads } from '@/core/api/renewReads';
import type { Enrollments } from '@/core/enrollments/Enrollments';
import { selectIsCreditCardUser } from '@/core/enrollments/enrollmentSelectors';
import { refreshSession } from '@/core/session/getSession';
import type { Session } from '@/core/session/types';
import { type AppStore, createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { refreshHome } from '@/domain/home/refreshHome';
import { useProductsFromElsewhere } from './useProductsFromElsewhere';

jest.mock('@/core/session/getSession', () => ({
  getSession: async () => ({ token: { accessToken: 'token' } }),
  refreshSession: jest.fn(),
}));

const CHECKING = { vantu_banking: { id: 'checking', display_status: 'ON' } } as const;
const CARD = { vantu_credit_card: { id: 'card', display_status: 'ON' } } as const;

/** Home of a customer whose next tokens name these products, too. */
async function openHome(userId: string, namedNext: Enrollments) {
  const store = createStore();
  const hold = (enrollments: Enrollments) => {
    const session = { userId, enrollments } as Session;
    store.dispatch(updateSession(session));
    return session;
  };
  // Stores the new session as well as returning it, because the hook compares against the
  // enrollments in the store.
  jest.mocked(refreshSession).mockImplementation(async () => hold({ ...CHECKING, ...namedNext }));
  hold(CHECKING);
  const show = () =>
    renderHook(useProductsFromElsewhere, {
      wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
    });
  return { store, show, home: await show() };
}

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

let held: Enrollments;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.mocked(refreshSession).mockReset();
  // The fetch mock reads this at each call, so a test can change the answer midway.
  held = CHECKING;
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ enrollments: held }));
});

test.each([
  ['comes back', (store: AppStore) => store.dispatch(renewOldReads())],
  ['pulls home down', refreshHome],
])('what another device has opened is there when the customer %s', async (way, look) => {
  // The hook keeps its last request in a module variable that outlives a test, so each case needs
  // a user of its own.
  const { store, home } = await openHome(`who ${way}`, CARD);
  // The first round finds nothing new, and the check at the start of the second proves that it
  // asked for no token. The second adds the card and accounts for the one call.
  for (const products of [CHECKING, { ...CHECKING, ...CARD }]) {
    expect(refreshSession).not.toHaveBeenCalled();
    held = products;
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    await act(async () => void look(store));
    await settle();
  }
  expect(refreshSession).toHaveBeenCalledTimes(1);
  expect(selectIsCreditCardUser(store.getState())).toBe(true);
  await home.unmount();
});

test('a product that no token ever names costs one new token, also where home was gone meanwhile', async () => {
  held = { ...CHECKING, ...CARD };
  // The next token names only checking, so the card stays unnamed even after the refresh.
  const { store, show, home } = await openHome('theo', {});
  await settle();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  await act(async () => store.dispatch(renewOldReads()));
  await settle();
  await home.unmount();
  // The new mount finds the same user and the same unnamed card as in the last request, and asks
  // no more.
  const again = await show();
  await settle();
  expect(refreshSession).toHaveBeenCalledTimes(1);
  await again.unmount();
});

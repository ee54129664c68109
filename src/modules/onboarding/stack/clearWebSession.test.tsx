/*
 * Checks who is signed out when the page that shows an onboarding is hidden. The session manager
 * and the page-hide event are mocked, the store is real. `hidePage` sets up the store, mounts the
 * hook, fires the event and reports the sign-out together with the partner left in the store. The
 * listeners are shared by the cases, so each run has to unmount the hook.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import { updatePartner } from '@/core/onboarding/onboardingSlice';
import type { Partner } from '@/core/products/partner';
import { signInStatusChanged } from '@/core/signIn/signInStatusSlice';
import { createStore } from '@/core/store/createStore';
import { useOnboardingClearWebSessionOnUnload } from './useOnboardingClearWebSessionOnUnload';

type Listener = (event: { persisted: boolean }) => void;

const mockSignOut = jest.fn();
/**
 * Stands for the browser's page-hide subscriptions; the function returned on subscribing removes
 * the listener again, as the real cleanup would have to.
 */
const mockListeners = new Set<Listener>();
jest.mock('@/core/signIn/SessionManager', () => ({
  useSessionManager: () => ({ signOut: mockSignOut }),
}));
jest.mock('@/platform/onPageHide', () => ({
  onPageHide: (listener: Listener) => {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));

// The result counts calls, so a sign-out in an earlier case mustn't carry over.
beforeEach(() => mockSignOut.mockClear());

async function hidePage(
  partner: Partner,
  { persisted = false, hasLeft = false, isSignedIn = false } = {},
) {
  const store = createStore();
  // Set before the hook mounts, so that its first render sees the sign-in status and the partner.
  if (isSignedIn) store.dispatch(signInStatusChanged('signedIn'));
  store.dispatch(updatePartner(partner));
  const { unmount } = await renderHook(useOnboardingClearWebSessionOnUnload, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  // Leaving first runs the hook's cleanup, so the event that follows should find no listener.
  if (hasLeft) await unmount();
  await act(() => {
    // Goes through a copy, as a listener may be removed from the set while it's being called.
    for (const listener of [...mockListeners]) listener({ persisted });
  });
  await unmount();
  return {
    isSignedOut: mockSignOut.mock.calls.length === 1,
    partner: selectPartner(store.getState()),
  };
}

test.each([false, true])(
  'a customer who leaves a shop’s page is signed out there, and the browser keeps it: %s',
  async (persisted) => {
    // `toEqual` ignores undefined properties, so leaving out `partner` demands that the store no
    // longer has one.
    expect(await hidePage('GROVANE_SHOPPER_POS_LOAN', { persisted })).toEqual({
      isSignedOut: true,
    });
  },
);

test.each<[string, Partner, Parameters<typeof hidePage>[1]]>([
  ['in our own page', 'GROVANE_RETAIL', {}],
  ['who borrows in their own app', 'GROVANE_SHOPPER_POS_LOAN', { isSignedIn: true }],
  ['once the onboarding is over', 'GROVANE_SHOPPER_POS_LOAN', { hasLeft: true }],
])('nobody is signed out %s', async (_, partner, options) => {
  // The partner has to be the one put in, which shows that nothing was cleared from the store
  // either.
  expect(await hidePage(partner, options)).toEqual({ isSignedOut: false, partner });
});

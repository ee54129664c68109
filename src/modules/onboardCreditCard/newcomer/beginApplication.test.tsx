/*
 * Checks how useBeginApplication fails when there is no session and every request is answered with
 * a 400. The sign-in page opens first; its callback must then reject with that status, and the
 * error callback must put up the modal.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import {
  AuthForOnboardingProvider,
  useAuthForOnboardingContext,
} from '@/components/onboarding/auth/AuthForOnboardingProvider';
import { createStore } from '@/core/store/createStore';
import { useBeginApplication } from './useBeginApplication';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

/**
 * Jest lifts jest.mock above the other code and lets its factory use outer variables only if their
 * names start with mock.
 */
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // navigate is enough here: the failing request stops begin before it gets to
  // navigation.dispatch.
  useNavigation: () => ({ navigate: mockNavigate }),
}));

test('the sign-in hears that the application can’t begin, and lets it be tried again', async () => {
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({}, { status: 400 }));
  const store = createStore();
  const { result } = await renderHook(
    () => ({ begin: useBeginApplication(), auth: useAuthForOnboardingContext() }),
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <Provider store={store}>
          <AuthForOnboardingProvider>{children}</AuthForOnboardingProvider>
        </Provider>
      ),
    },
  );
  await act(() => result.current.begin({ firstName: 'Nadia', lastName: 'Newman' }));
  expect(mockNavigate).toHaveBeenCalledWith('AuthForOnboarding', expect.anything());

  const { onUserCreatedAndReadyToOnboard, onUnrecoverableError } =
    result.current.auth.getOnboardingCallbacks();
  await act(() => expect(onUserCreatedAndReadyToOnboard()).rejects.toMatchObject({ status: 400 }));
  // Must follow the rejection above, which is what stores the failure this callback reports.
  await act(async () => onUnrecoverableError());
  expect(store.getState().app.errorModal.headerText).toBe('That didn’t go through');
});

import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { updateTamloGrvPoweredAuthFlow } from '@/core/onboarding/onboardingSlice';
import { SessionManagerContext } from '@/core/signIn/SessionManager';
import { createStore } from '@/core/store/createStore';
import { useClaimAccount } from './useClaimAccount';

const steps: string[] = [];
const note = (step: string, result?: unknown) => async () => {
  steps.push(step);
  return result;
};

jest.mock('@/core/session/getSession', () => ({
  getSession: async () => ({ token: {} }),
  refreshSession: async () => note('refresh', {})(),
}));
jest.mock('@/core/session/loginWithPasscodeAndSetSession', () => ({
  loginWithPasscodeAndSetSession: async ({ username }: { username: string }) =>
    note(`log in as ${username}`, {})(),
}));

beforeEach(() => {
  steps.length = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { email_ownership_token } = await (input as Request).json();
    await note(`claim with ${email_ownership_token}`)();
    return Response.json({ passcode_user_email: 'owner@tamlo.example' });
  });
});

async function claimWith(emailOwnershipToken?: string) {
  const store = createStore();
  store.dispatch(updateTamloGrvPoweredAuthFlow({ isInFlow: true, emailOwnershipToken }));
  const manager = {
    signIn: async () => void steps.push('open the app'),
    signOut: async () => {},
    isSessionActive: false,
    isLoading: false,
  };
  const { result } = await renderHook(useClaimAccount, {
    wrapper: ({ children }: PropsWithChildren) => (
      <Provider store={store}>
        <SessionManagerContext value={manager}>{children}</SessionManagerContext>
      </Provider>
    ),
  });
  await act(() => result.current.claim('4826'));
}

test('a claimed account is known to a fresh token only, with which its owner logs in', async () => {
  await claimWith('proof');
  expect(steps).toEqual([
    'claim with proof',
    'refresh',
    'log in as owner@tamlo.example',
    'open the app',
  ]);
});

test('nothing is claimed without a proof of the e-mail', async () => {
  await expect(claimWith(undefined)).rejects.toThrow('never proven');
  expect(steps).toEqual([]);
});

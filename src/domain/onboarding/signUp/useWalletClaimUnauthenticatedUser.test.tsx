import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { updateTamloGrvPoweredAuthFlow } from '@/core/onboarding/onboardingSlice';
import { createStore } from '@/core/store/createStore';
import { useWalletClaimUnauthenticatedUser } from './useWalletClaimUnauthenticatedUser';

const steps: string[] = [];
const note = (step: string, result?: unknown) => async () => {
  steps.push(step);
  return result;
};

jest.mock('@/core/session/getSession', () => ({ getSession: async () => ({ token: {} }) }));
jest.mock('./waitForMergedAccount', () => ({
  waitForMergedAccount: async () => note('refresh', {})(),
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
  const { result } = await renderHook(useWalletClaimUnauthenticatedUser, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await act(() => result.current('4826'));
}

test('a claimed account is waited for, and then its owner logs in', async () => {
  await claimWith('proof');
  expect(steps).toEqual(['claim with proof', 'refresh', 'log in as owner@tamlo.example']);
});

test('nothing is claimed without a proof of the e-mail', async () => {
  await expect(claimWith(undefined)).rejects.toThrow('Unable to retrieve email ownership token');
  expect(steps).toEqual([]);
});

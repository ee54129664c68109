import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { loginWithPasscode } from '@/core/auth/signInRequests';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { updateApplication } from '@/core/onboarding/onboardingSlice';
import { KELVRA_USER_ID_JWT_KEY, SSN_VERIFICATION_USER_EMAIL_JWT_KEY } from '@/core/session/claims';
import { getSession } from '@/core/session/getSession';
import { setSession } from '@/core/session/setSession';
import { fakeToken } from '@/core/session/testing/fakeToken';
import { createStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { useSubmitAccountRecoveryOTP } from './useSubmitAccountRecoveryOTP';

jest.mock('@/platform/secureStorage/secureStorage');
jest.mock('@/platform/keychain/legacyKeychain');
jest.mock('@/core/auth/signInRequests', () => ({ loginWithPasscode: jest.fn() }));

const newcomer = fakeToken({ [KELVRA_USER_ID_JWT_KEY]: 'nadia' });
const account = fakeToken({ [KELVRA_USER_ID_JWT_KEY]: 'carlos' });
const verification = fakeToken({ [SSN_VERIFICATION_USER_EMAIL_JWT_KEY]: 'carlos@tamlo.example' });

const commands: Record<string, unknown>[] = [];
let phoneUpdateFails = false;

beforeEach(() => {
  commands.length = 0;
  phoneUpdateFails = false;
  jest.mocked(loginWithPasscode).mockReset().mockResolvedValue(account);
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const command = await (input as Request).json();
    commands.push(command);
    if (command.command_name === 'UPDATE_PHONE_NUMBER' && phoneUpdateFails) {
      return Response.json({}, { status: 500 });
    }
    return Response.json({ access_token: verification.accessToken });
  });
});

async function applyWith(ssn?: string) {
  const store = createStore();
  vantuStore.setStore(store);
  const person = { person_id: 'person', ssn };
  store.dispatch(updateApplication({ people: [person] } as unknown as OnboardingApplication));
  await setSession(newcomer);
  const { result } = await renderHook(useSubmitAccountRecoveryOTP, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  return {
    redeem: async () => await act(() => result.current.redeem('123456')),
    goOn: async (recovery: Awaited<ReturnType<typeof result.current.redeem>>) =>
      await act(() => result.current.goOn(recovery)),
    getUserId: () => selectUserId(store.getState()),
  };
}

const phoneProofs = () =>
  commands.flatMap(({ command_name, ownership_token }) =>
    command_name === 'UPDATE_PHONE_NUMBER' ? ownership_token : [],
  );

test('a recovery that stopped halfway goes on there, with the applicant’s first token as the proof', async () => {
  const { redeem, goOn, getUserId } = await applyWith('123454321');
  phoneUpdateFails = true;
  const recovery = await redeem();
  await expect(goOn(recovery)).rejects.toMatchObject({ status: 500 });
  expect([getUserId(), (await getSession())?.userId]).toEqual(['carlos', 'carlos']);

  phoneUpdateFails = false;
  // The customer may type the code anew, which is spent by now.
  expect(await goOn(await redeem())).toBe('carlos');
  expect(phoneProofs()).toEqual([newcomer.accessToken, newcomer.accessToken]);
  expect(commands.filter(({ command_name }) => command_name !== 'UPDATE_PHONE_NUMBER')).toEqual([
    { command_name: 'VERIFY_ACCOUNT_RECOVERY_OTP', otp: '123456' },
  ]);
  expect(jest.mocked(loginWithPasscode).mock.calls).toEqual([
    [
      expect.objectContaining({
        username: 'carlos@tamlo.example',
        passcode: '4321',
        realm: 'last-four-ssn-verification',
        audience: expect.stringContaining('account-recovery'),
      }),
    ],
  ]);
});

test('without a tax id the code isn’t spent', async () => {
  const { redeem } = await applyWith();
  await expect(redeem()).rejects.toMatchObject({ type: 'NO_APPLICATION_SSN_ERROR' });
  expect(commands).toEqual([]);
});

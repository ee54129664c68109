import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { useOnAccountRedemptionFlow } from './useOnAccountRedemptionFlow';

const mockSendCode = jest.fn(async () => {});
jest.mock('@/core/auth/signInRequests', () => ({ startPhonePasswordless: () => mockSendCode() }));
jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const DETACH_BOTH = ['DISASSOCIATE_PHONE_NUMBER', 'DISASSOCIATE_EMAIL'];

test.each([
  ['has both', {}, DETACH_BOTH, true],
  ['has no e-mail', { DISASSOCIATE_EMAIL: 'NO_EMAIL_TO_DISASSOCIATE' }, DETACH_BOTH, true],
  ['keeps its e-mail', { DISASSOCIATE_EMAIL: 'UNAVAILABLE' }, DETACH_BOTH, false],
  [
    'keeps its number',
    { DISASSOCIATE_PHONE_NUMBER: 'UNAVAILABLE' },
    DETACH_BOTH.slice(0, 1),
    false,
  ],
])(
  'someone new gets a number only without its old account, which %s: %j',
  async (_, refusals, commands, isFreed) => {
    mockSendCode.mockClear();
    const sent: string[] = [];
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
      const { command_name } = await (input as Request).json();
      sent.push(command_name);
      const type = (refusals as Record<string, string>)[command_name];
      return type ? Response.json({ type }, { status: 404 }) : Response.json({});
    });
    const store = createStore();
    const { result } = await renderHook(useOnAccountRedemptionFlow, {
      wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
    });
    await act(async () => {
      const freeing = result.current.triggerRedemptionFlow({
        phoneNumber: '2125550105',
        userId: 'u',
      });
      await (isFreed ? freeing : expect(freeing).rejects.toMatchObject({ status: 404 }));
    });
    expect(sent).toEqual(commands);
    expect(mockSendCode).toHaveBeenCalledTimes(isFreed ? 1 : 0);
    expect(result.current.accountRedemptionSuccessful).toBe(isFreed);
  },
);

import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import {
  updatePartner,
  updatePartnerHandover,
  updateProductIntent,
} from '@/core/onboarding/onboardingSlice';
import { createStore } from '@/core/store/createStore';
import { selectUserId, updateUserId } from '@/core/store/slices/userSlice';
import { useCreateAuthUserIfNeeded } from './useCreateAuthUserIfNeeded';
import { useHandleStartUserAuth } from './useHandleStartUserAuth';

let mockHasUserId = false;
jest.mock('@/core/session/accessToken', () => ({
  ...jest.requireActual('@/core/session/accessToken'),
  hasUserId: () => mockHasUserId,
}));
jest.mock('@/core/session/getSession', () => ({ getSession: async () => ({ token: {} }) }));
jest.mock('@/core/session/refreshSessionWithPredicate', () => ({
  refreshSessionWithPredicate: async () => ({ userId: 'nadia' }),
}));

const commands: Record<string, unknown>[] = [];
let refusal: { status: number; body: object } | undefined;

beforeEach(() => {
  mockHasUserId = false;
  refusal = undefined;
  commands.length = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const command = await (input as Request).json();
    commands.push(command);
    return refusal && command.command_name === 'CREATE_USER'
      ? Response.json(refusal.body, { status: refusal.status })
      : Response.json({});
  });
});

type Action = Parameters<ReturnType<typeof createStore>['dispatch']>[0];

async function start(useStart: () => () => Promise<boolean>, ...actions: Action[]) {
  const store = createStore();
  for (const action of actions) store.dispatch(action);
  const { result } = await renderHook(useStart, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  let mustProveEmail: boolean | undefined;
  await act(async () => {
    mustProveEmail = await result.current();
  });
  return { mustProveEmail, store };
}

const useByOnboarding = () => useHandleStartUserAuth().handleStartUserAuth;
const useByToken = () => {
  const createIfNeeded = useCreateAuthUserIfNeeded();
  return () => createIfNeeded({ productIntent: 'vantu_credit_card' });
};

const banking = updateProductIntent('vantu_banking');
const organic = { force_create_user: false, is_front_door_eligible: true };
const partner = updatePartner('ORRIN');
const channel = updatePartnerHandover({ partnerChannel: 'POS_LOAN_V2' });

test.each([
  ['the onboarding', useByOnboarding, [], organic],
  [
    'the onboarding',
    useByOnboarding,
    [banking, partner],
    { force_create_user: true, product_intent: 'vantu_banking', is_front_door_eligible: false },
  ],
  ['the onboarding', useByOnboarding, [channel], organic],
  [
    'a product',
    useByToken,
    [banking, channel],
    { force_create_user: true, product_intent: 'vantu_credit_card', is_front_door_eligible: false },
  ],
])(
  '%s makes a user for what it is for, and waits until the token names them',
  async (_, useStart, actions, user) => {
    const { mustProveEmail, store } = await start(useStart, ...actions);
    expect(commands).toEqual([{ command_name: 'CREATE_USER', ...user }]);
    expect(mustProveEmail).toBe(false);
    expect(selectUserId(store.getState())).toBe('nadia');
  },
);

test('whoever has a user already gets no second one', async () => {
  await start(useByOnboarding, updateUserId('before'));
  mockHasUserId = true;
  await start(useByToken);
  expect(commands).toEqual([]);
});

test.each([useByOnboarding, useByToken])(
  'an e-mail that has an account must be proven; other refusals are failures',
  async (useStart) => {
    refusal = { status: 409, body: { email: 'carlos@example.com' } };
    const { mustProveEmail, store } = await start(useStart);
    expect(mustProveEmail).toBe(true);
    expect(commands.at(-1)).toEqual({
      command_name: 'START_EMAIL_OWNERSHIP',
      email: 'carlos@example.com',
    });
    expect(store.getState().login.login.email).toBe('carlos@example.com');

    refusal = { status: 409, body: {} };
    await expect(start(useStart)).rejects.toThrow('Authentication Command CreateUser');
  },
);

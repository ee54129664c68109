import type { Enrollments } from '@/core/enrollments/Enrollments';
import { KELVRA_USER_ID_JWT_KEY } from '@/core/session/claims';
import { fakeToken } from '@/core/session/testing/fakeToken';
import type { Session } from '@/core/session/types';
import { handleUserStatusOTPLogin } from './handleUserStatusOTPLogin';

type Case = Partial<Session> & {
  scope?: string;
  claims?: Record<string, string>;
  enrollments?: Enrollments;
  isInOauthFlow?: boolean;
  canAnswerOauth?: boolean;
};

const PASSCODE = { passcodeUserEmail: 'p@example.com' };
const TAX_ID = { ssnVerificationUserEmail: 's@example.com' };
const BANKING: Enrollments = { vantu_banking: { id: '1', display_status: 'ON' } };

const errors = jest.fn();

async function outcomeOf({
  scope,
  claims = {},
  enrollments,
  isInOauthFlow,
  canAnswerOauth,
  ...session
}: Case) {
  const query = jest.fn(() => ({ unwrap: async () => ({ enrollments }) }));
  const outcome = await handleUserStatusOTPLogin<string>({
    session: { userId: 'user-1', ...session, token: fakeToken(claims, { scope }) } as Session,
    logger: { info: jest.fn(), error: errors },
    triggerUserEnrollmentsQuery: query as never,
    isInOauthFlow,
    onIncompleteOnboardingOauthError: canAnswerOauth ? () => 'oauth error' : undefined,
    onIsUnassociatedUser: () => 'no account',
    onMagicLinkStepUpRequired: () => 'magic link',
    onIsAccountReady: () => 'ready',
    onIsPasscodeRequired: () => 'passcode',
    onIsVerifyTaxIdRequired: () => 'tax id',
    onIsOnboardingUser: () => 'onboarding',
    onIsSetPasscodeRequired: () => 'set passcode',
  });
  return query.mock.calls.length > 0 ? `${outcome}, asked for products` : outcome;
}

beforeEach(() => errors.mockClear());

test.each<[string, Case]>([
  ['no account', { userId: undefined, scope: 'onboarding' }],
  ['no account', { userId: undefined, scope: 'vantu', claims: { [KELVRA_USER_ID_JWT_KEY]: '' } }],
  ['magic link', { scope: 'vantu magic_link_step_up' }],
  ['ready', { scope: 'vantu', ...PASSCODE }],
  ['passcode', { ...PASSCODE, ...TAX_ID, isInOauthFlow: true, canAnswerOauth: true }],
  ['oauth error', { ...TAX_ID, isInOauthFlow: true, canAnswerOauth: true }],
  ['tax id', { ...TAX_ID, isInOauthFlow: true }],
  ['onboarding, asked for products', { scope: 'set_passcode', enrollments: {} }],
  ['onboarding, asked for products', { scope: 'set_passcode' }],
  ['set passcode, asked for products', { scope: 'set_passcode', enrollments: BANKING }],
])('"%s" for %j', async (outcome, situation) => {
  expect(await outcomeOf(situation)).toBe(outcome);
  expect(errors).not.toHaveBeenCalled();
});

test('a customer whom the token names in claims of another name isn’t taken for a newcomer', async () => {
  const claims = { 'https://claims.example/user_id': 'user-1' };
  const outcome = outcomeOf({ userId: undefined, scope: 'onboarding', claims });
  await expect(outcome).rejects.toThrow('CLAIM_NAMESPACE');
});

test('products without any second proof of identity are reported, and lead to a passcode', async () => {
  expect(await outcomeOf({ scope: 'onboarding', enrollments: BANKING })).toMatch('set passcode');
  expect(errors).toHaveBeenCalledWith(expect.stringContaining('unexpected combination'), {
    enrollments: 'vantu_banking',
    scopes: 'onboarding',
  });
});

import type { Enrollments } from '@/core/enrollments/Enrollments';
import type { ProfileUser } from '@/core/profile/types';
import type { Session } from '@/core/session/types';
import type { WhoAmI } from './endpoints';
import { getEnrollments, handleUserStatus } from './handleUserStatus';
import { isAssociatedPosLoanUserStatus, isUserOnboarding } from './isUserOnboarding';

const ON = { id: 'e', display_status: 'ON' } as const;
const sessionWith = (scope: string, rest: Partial<Session> = {}) =>
  ({ userId: 'u', token: { scope }, ...rest }) as Session;

let whoAmI: WhoAmI;
let piiStatus: ProfileUser['pii_update_status'];
let fetchedEnrollments: Enrollments;
let asked: string[];

beforeEach(() => {
  whoAmI = {};
  piiStatus = 'OPEN';
  fetchedEnrollments = {};
  asked = [];
});

const answering =
  <Reply>(name: string, reply: () => Reply) =>
  () => ({
    unwrap: async () => {
      asked.push(name);
      return reply();
    },
  });
const triggers = {
  triggerWhoAmIQuery: answering('who-am-i', () => whoAmI),
  triggerGetProfileUserOnboarding: answering(
    'profile',
    () => ({ pii_update_status: piiStatus }) as ProfileUser,
  ),
};
const triggerEnrollments = answering('enrollments', () => ({ enrollments: fetchedEnrollments }));

const products = (
  status: 'APPLICATION_DENIED' | 'APPLICATION_NOT_FOUND' | 'ONBOARDING_COMPLETE',
  access: { checking?: boolean; wallet?: boolean; loans?: boolean } = {},
): WhoAmI => ({
  products: {
    demand_deposit_accounts: { status, has_app_access: !!access.checking },
    vantu_wallet: { status: 'ONBOARDING_COMPLETE', has_app_access: !!access.wallet },
    pos_loan: { has_app_access: !!access.loans, active_applications: [] },
  },
});

describe('who must still go through onboarding', () => {
  type Options = Partial<Parameters<typeof isUserOnboarding>[0]>;
  const partnerFlow = { isPartnerDDAFlow: true };

  test.each<[string, Options, WhoAmI, boolean, string[]]>([
    ['a new customer', {}, products('APPLICATION_NOT_FOUND'), true, ['who-am-i']],
    ['one done with it', {}, products('ONBOARDING_COMPLETE'), false, ['who-am-i']],
    ['a card holder', { enrollments: { vantu_credit_card: ON } }, {}, false, []],
    [
      'one denied who has access',
      {},
      products('APPLICATION_DENIED', { checking: true }),
      false,
      ['who-am-i'],
    ],
    [
      'a wallet customer',
      {},
      products('APPLICATION_NOT_FOUND', { wallet: true }),
      false,
      ['who-am-i'],
    ],
    [
      'the same, sent for checking',
      partnerFlow,
      products('APPLICATION_NOT_FOUND', { wallet: true }),
      true,
      ['who-am-i'],
    ],
    [
      'the same for a loan',
      { ...partnerFlow, isPosLoanFlow: true },
      products('APPLICATION_NOT_FOUND', { wallet: true }),
      false,
      ['who-am-i'],
    ],
  ])('%s', async (_, options, answer, expected, questions) => {
    whoAmI = answer;
    expect(await isUserOnboarding({ userId: 'u', ...triggers, ...options })).toBe(expected);
    expect(asked).toEqual(questions);
  });

  test('not one whose personal details are locked', async () => {
    piiStatus = 'RESTRICTED';
    expect(await isUserOnboarding({ userId: 'u', scope: 'onboarding', ...triggers })).toBe(false);
    expect(asked).toEqual(['profile']);
  });
});

describe('where a fresh session leads', () => {
  type Options = { skipApplicationChecks?: boolean; isPartnerDDAFlow?: boolean };
  const outcomeOf = (session: Session, options: Options = {}) =>
    handleUserStatus({
      session,
      logger: { debug: () => {} },
      ...triggers,
      triggerUserEnrollmentsQuery: triggerEnrollments,
      ...options,
      onIsAccountReady: () => 'ready',
      onIsPasscodeRequired: () => 'passcode',
      onIsSetPasscodeRequired: () => 'set passcode',
      onIsVerifyTaxIdRequired: () => 'tax id',
      onIsOnboardingUser: () => 'onboarding',
      onIsLegacyLoanUser: () => 'legacy loan',
      onIsUnassociatedUser: () => 'unassociated',
      onIsOnboardingWithExistingPasscodeAuthProfile: () => 'known by passcode',
      onIsOnboardingWithExistingNonPasscodeAuthProfile: () => 'known otherwise',
      onMagicLinkStepUpRequired: () => 'magic link',
    });

  test.each<[string, Session, WhoAmI]>([
    ['unassociated', sessionWith('vantu', { userId: undefined }), {}],
    ['magic link', sessionWith('magic_link_step_up'), {}],
    ['passcode', sessionWith('login_with_passcode'), {}],
    ['tax id', sessionWith('verify_last_four_ssn'), {}],
    ['set passcode', sessionWith('set_passcode', { enrollments: { vantu_banking: ON } }), {}],
    ['onboarding', sessionWith('onboarding set_passcode'), products('APPLICATION_NOT_FOUND')],
    [
      'ready',
      sessionWith('vantu', { enrollments: { vantu_banking: ON } }),
      products('ONBOARDING_COMPLETE', { checking: true }),
    ],
    ['legacy loan', sessionWith('vantu', { enrollments: { vantu_legacy_loan: ON } }), {}],
    [
      'known by passcode',
      sessionWith('onboarding', { passcodeUserEmail: 'a@b.co' }),
      products('ONBOARDING_COMPLETE'),
    ],
  ])('%s', async (expected, session, answer) => {
    whoAmI = answer;
    expect(await outcomeOf(session)).toBe(expected);
  });

  test.each<[string, Enrollments, Options, string]>([
    ['a score alone', { vantu_credit_insights: ON }, {}, 'ready'],
    [
      'the same, by a partner',
      { vantu_credit_insights: ON },
      { isPartnerDDAFlow: true },
      'onboarding',
    ],
    ['a membership alone', { crewline: ON }, {}, 'onboarding'],
  ])('with %s', async (_, enrollments, options, expected) => {
    whoAmI = products('APPLICATION_NOT_FOUND');
    expect(await outcomeOf(sessionWith('vantu', { enrollments }), options)).toBe(expected);
  });

  test('without application checks nothing is asked', async () => {
    const without = { skipApplicationChecks: true };
    expect(await outcomeOf(sessionWith('vantu'), without)).toBe('ready');
    const onlyOldLoan = sessionWith('vantu', { enrollments: { vantu_legacy_loan: ON } });
    expect(await outcomeOf(onlyOldLoan, without)).toBe('legacy loan');
    expect(asked).toEqual([]);
  });
});

test('enrollments are fetched when the session lacks them or must be doubted', async () => {
  fetchedEnrollments = { vantu_wallet: ON };
  const get = (session: Session, forceFetch = false) =>
    getEnrollments({
      session,
      forceFetch,
      triggerGetUserEnrollmentsQuery: triggerEnrollments,
      logger: { debug: () => {} },
    });
  expect(await get(sessionWith('', { enrollments: {} }))).toEqual({});
  expect(await get(sessionWith('', { enrollments: {} }), true)).toEqual(fetchedEnrollments);
  expect(await get(sessionWith('', { userId: undefined }))).toBeUndefined();
  expect(asked).toEqual(['enrollments']);
});

test.each([
  [{ status: 403, data: { type: 'POS_LOAN_FORBIDDEN_USER' } }, false],
  [{ status: 500, data: {} }, true],
])('a loan refused with %j: associated %s', async (error, expected) => {
  const triggerGetPosLoan = () => ({ unwrap: () => Promise.reject(error) });
  expect(await isAssociatedPosLoanUserStatus({ triggerGetPosLoan, posLoanId: 'l' })).toBe(expected);
});

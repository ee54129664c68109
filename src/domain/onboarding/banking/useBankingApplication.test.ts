import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import { canGoOnWith, isApprovedLongAgo } from './useBankingApplication';

const VIEW = { allowReapply: false };
const APPLY = { allowReapply: true };

test.each<[string, Partial<OnboardingApplication>, typeof VIEW, boolean]>([
  ['one that was begun', { status: 'APPLICATION_STARTED' }, APPLY, true],
  ['that of a store card’s buyer', { referral_context: { partner: 'GROVANE_RETAIL' } }, VIEW, true],
  ['another partner’s', { referral_context: { partner: 'ORRIN' } }, VIEW, false],
  ['an expired one', { status: 'APPLICATION_EXPIRED' }, VIEW, false],
  ['a denied one', { status: 'APPLICATION_DENIED' }, VIEW, true],
  ['a denied one', { status: 'APPLICATION_DENIED' }, APPLY, false],
])(
  'of applications, whether %s (%j) is gone on with under %j: %s',
  (_, fields, options, isGoneOnWith) => {
    const application = { status: 'APPLICATION_STARTED', ...fields } as OnboardingApplication;
    expect(canGoOnWith(application, options)).toBe(isGoneOnWith);
  },
);

test.each([
  ['APPLICATION_APPROVED', 40, true],
  ['APPLICATION_APPROVED', 0, false],
  ['APPLICATION_PENDING', 40, false],
] as const)(
  'the application of a closed account is over: %s, %s days ago: %s',
  (status, days, isOver) => {
    const last_updated = new Date(Date.now() - days * DAY_IN_MS).toISOString();
    expect(isApprovedLongAgo({ status, last_updated } as OnboardingApplication)).toBe(isOver);
  },
);

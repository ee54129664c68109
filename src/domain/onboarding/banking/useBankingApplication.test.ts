import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import { canGoOnWith, isOver } from './useBankingApplication';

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
  ['was approved long ago, and the account is closed', 'APPLICATION_APPROVED', 'OFF', 40, true],
  ['was approved just now, after another was closed', 'APPLICATION_APPROVED', 'OFF', 0, false],
  ['was approved long ago, and the account is open', 'APPLICATION_APPROVED', 'ON', 40, false],
  ['is with the bank', 'APPLICATION_PENDING', 'OFF', 40, false],
] as const)('an application that %s', (_, status, display_status, days, isOverNow) => {
  const last_updated = new Date(Date.now() - days * DAY_IN_MS).toISOString();
  const application = { status, last_updated } as OnboardingApplication;
  expect(isOver(application, { id: 'a', display_status })).toBe(isOverNow);
});

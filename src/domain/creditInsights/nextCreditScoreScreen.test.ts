import type { ProfileUser } from '@/core/profile/types';
import {
  determineCreditScoreCrossSellKYCState,
  determineCreditScoreKYCState,
} from './nextCreditScoreScreen';

const complete = {
  first_name: 'Nadia',
  last_name: 'Newman',
  email: 'n@example.com',
  home_address: {},
  dob: '1990-01-31',
  last_four_ssn: '4321',
  pii_update_status: 'OPEN',
} as ProfileUser;

test.each<[Partial<ProfileUser>, string, string?]>([
  [{}, 'CreditScoreOnboardingReviewScreen'],
  [{ pii_update_status: 'RESTRICTED' }, 'CreditScoreOnboardingExistingUserScreen'],
  [{ last_name: '' }, 'FirstLastNameScreen'],
  [{ last_name: '', email: '' }, 'EmailScreen', 'FirstLastNameScreen'],
  [{ home_address: undefined }, 'CreditScoreOnboardingHomeAddressSearchScreen', 'EmailScreen'],
  [
    { home_address: undefined, dob: undefined },
    'CreditScoreOnboardingIdentityScreen',
    'CreditScoreOnboardingConfirmHomeAddressScreen',
  ],
  [
    { last_four_ssn: undefined },
    'CreditScoreOnboardingReviewScreen',
    'CreditScoreOnboardingIdentityScreen',
  ],
])('a profile with %j leads to %s', (missing, next, ...[currentScreen]) => {
  const profile = { ...complete, ...missing };
  expect(determineCreditScoreKYCState({ applicationId: 'a', profile, currentScreen })).toEqual({
    name: next,
  });
});

test('without an application the product is still to be chosen', () => {
  expect(determineCreditScoreKYCState({ profile: complete }).name).toBe(
    'OnboardingFrontDoorScreen',
  );
  expect(determineCreditScoreCrossSellKYCState({ dob: '01/31/1990', ssn: '1' }).name).toBe(
    'CrossSell',
  );
});

test('a customer of another product is asked who they are until both answers are there', () => {
  const next = (told: { dob?: string; ssn?: string }) =>
    determineCreditScoreCrossSellKYCState({ applicationId: 'a', ...told }).params.screen;
  expect(next({ ssn: '123-45-4321' })).toBe('CreditScoreOnboardingIdentityScreen');
  expect(next({ ssn: '123-45-4321', dob: '01/31/1990' })).toBe('CreditScoreOnboardingReviewScreen');
});

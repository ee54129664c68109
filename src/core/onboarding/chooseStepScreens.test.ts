import { chooseStepScreens } from './chooseStepScreens';

const onboarding = {
  product: 'vantu_banking',
  isProductFromIntent: false,
  isFrontDoorEnabled: true,
  hasVisitedFrontDoor: true,
  isGettingKYCRoute: false,
} as const;
const everything = { last_name: 'L', email: 'a@b.co', mailing_address: {}, ssn: '1', dob: '2' };
const address = [
  'OnboardingHomeAddressSearchScreen',
  'OnboardingEditHomeAddressScreen',
  'HomeAddressConfirmationScreen',
];
const bankingSteps = [...address, 'IdentityScreen'];
const review = 'OrganicApplicationReviewScreen';

test.each([
  ['all that is missing', {}, ['FirstLastNameScreen', 'EmailScreen', ...bankingSteps, review]],
  [
    'the identity, when only half of it is known',
    { person: { ...everything, dob: undefined } },
    ['IdentityScreen', review],
  ],
  [
    'what was answered on the way, as before',
    { person: everything, seen: ['EmailScreen', 'HomeAddressConfirmationScreen'] },
    ['EmailScreen', ...address, review],
  ],
  [
    'the review of the partner alone',
    { person: everything, partner: 'GROVANE_MONEY_SERVICES', isProductFromIntent: true },
    ['QuilletOnboardingReviewScreen'],
  ],
  [
    'names before the address without its search',
    { isGettingKYCRoute: true, person: everything },
    ['FirstLastNameScreen', 'EmailScreen', ...bankingSteps.slice(1)],
  ],
  ['the usual steps before the front door', { hasVisitedFrontDoor: false }, bankingSteps],
  [
    'what is missing, without a front door',
    { isFrontDoorEnabled: false, hasVisitedFrontDoor: false, person: everything },
    [review],
  ],
  [
    'the steps of a wanted wallet',
    { product: 'vantu_wallet', isProductFromIntent: true },
    ['WalletConfirmProfileV2', 'WalletSetPasscodeV2'],
  ],
  ['no steps of a wanted loan', { product: 'vantu_pos_loan', isProductFromIntent: true }, []],
  ['the usual steps of another application', { product: 'vantu_wallet' }, bankingSteps],
] as const)('progress counts %s', (_, change, steps) => {
  expect(chooseStepScreens({ ...onboarding, ...change })).toEqual(steps);
});

import { addStrings } from '@/core/strings/stringTable';

addStrings({
  signUpAgreementText: 'By continuing, you agree to our',
  signUpTermsLink: 'terms of service',
  signUpAgreementMiddle: 'and to our',
  signUpPrivacyLink: 'privacy notice',

  onboardingAccountRedeemedToast: 'You can use this number now. We sent a new code.',

  onboardingAccountOpeningTitle: 'Setting up your account',
  onboardingAccountOpeningSubtitle: 'This can take a minute.',

  onboardingExistingProfileTitle: 'Welcome back, ${name}',
  onboardingExistingProfileTitleWithoutName: 'You already have an account',
  onboardingExistingProfileSubtitle:
    'Your phone number has an account. Confirm that it’s yours to continue.',
  onboardingExistingProfileButton: 'Continue',
  onboardingExistingAccountDisassociateButton: 'I’m not ${firstName}',

  onboardingDisassociateHeader: 'Start your own account?',
  onboardingDisassociateSubheader:
    '${firstName}’s account stays as it is, but your phone number will no longer open it.',
  onboardingDisassociateButton: 'I’m new here',

  onboardExistingAuthProfilePasscodeTitle: 'Enter your passcode',
  onboardExistingAuthProfilePasscodeSubtitle:
    'To continue with your account, enter its four-digit passcode.',
  onboardExistingAuthProfileVerifySSNTitle: 'Let’s make sure it’s you',
  onboardExistingAuthProfileVerifySSNSubtitle:
    'To continue with your account, enter the last four digits of your Social Security number or ITIN.',

  signInByAppTitle: 'Please sign in with the Tamlo app',
  signInByAppBody:
    'We confirm your sign-in with a link in an email, which doesn’t work on this page.',
  signInByAppBackButton: 'Go back',
});

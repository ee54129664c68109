import { addStrings } from '@/core/strings/stringTable';

/** For applicants who have an account already. */
addStrings({
  onboardBankingRecoveryInterstitialTitle: 'You already have an account',
  onboardBankingRecoveryInterstitialSubtitle:
    'Your details match it, so we haven’t sent a new application. Confirm that it’s yours, and we’ll sign you in there.',

  onboardBankingRecoveryCodeTitle: 'Enter your code',
  onboardBankingRecoveryCodeSubtitle:
    'We sent six digits to ${email}. They sign you in to your account.',
  onboardBankingRecoveryNoAccess: 'I can’t get to this email',

  onboardingStartPasswordlessTitle: 'What’s your phone number?',
  onboardBankingRecoveryPhoneSubtitle:
    'You’re signed in to your account, but it can’t take the number you applied with. Enter a different one.',
  onboardBankingRecoveryPhoneLabel: 'Phone number',
  onboardBankingRecoveryContactCodeSubtitle: 'We sent six digits to ${contact}.',
});

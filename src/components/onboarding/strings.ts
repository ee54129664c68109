import { addStrings } from '@/core/strings/stringTable';

/** Leaving an onboarding. */
addStrings({
  onboardingExitSpeedbumpHeader: 'Leave for now?',
  onboardingExitSpeedbumpSubheader:
    'Your application isn’t finished. What you’ve told us so far is kept: sign in again with the same number to go on.',
  onboardingExitSpeedbumpPreAuthSubheader: 'Your application isn’t finished.',
  onboardingExitSpeedbumpPostAuthSubheader:
    'Your application isn’t finished. What you’ve told us so far is kept, so you can go on later.',
  onboardingExitEcommSpeedbumpSubheader: 'You’ll go back to your checkout without a wallet.',
  onboardingExitSpeedbumpExitOnboarding: 'Leave',
  onboardingExitSpeedbumpContinueOnboarding: 'Keep going',
});

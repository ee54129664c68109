import { addStrings } from '@/core/strings/stringTable';

/** What is said while an application is decided. */
addStrings({
  onboardingApplicationSubmittedLoadingTitle: 'Checking your application',
  onboardingApplicationSubmittedLoadingSubtitle: 'This usually takes less than a minute.',
  onboardingApplicationDecisioningDelayedSubtitle:
    'This is taking longer than usual. Please keep the app open.',
});

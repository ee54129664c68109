import { addStrings } from '@/core/strings/stringTable';

/** Words that several parts of onboarding use. */
addStrings({
  onboardingSaveEdit: 'Save',
  onboardingWaitingTitle: 'Getting things ready',
  onboardingWaitingSubtitle: 'This takes just a moment.',
  onboardingStartApplicationFailedTitle: 'We couldn’t start your application',
  onboardingWaitingFailedSubtitle: 'Check your connection, then try again.',
  frontPorchHeaderTitle: 'Join Tamlo',
});

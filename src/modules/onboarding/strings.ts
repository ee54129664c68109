import { addStrings } from '@/core/strings/stringTable';

/** Words that several parts of onboarding use. */
addStrings({
  onboardingSaveEdit: 'Save',
  onboardingStartApplicationFailedTitle: 'We couldn’t start your application',
  frontPorchHeaderTitle: 'Join Tamlo',
});

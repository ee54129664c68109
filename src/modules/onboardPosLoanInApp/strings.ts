import { addStrings } from '@/core/strings/stringTable';

/** Words that several parts of the application use. */
addStrings({
  posLoanOnboardingContinue: 'Continue',
  posLoanTermsFailedTitle: 'We couldn’t load the terms',
});

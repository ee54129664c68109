import { addStrings } from '@/core/strings/stringTable';

/** Words that several parts of the application use. */
addStrings({
  posLoanOnboardingContinue: 'Continue',
  posLoanLoadFailed: 'We couldn’t load your loan',
  posLoanTermsFailedTitle: 'We couldn’t load the terms',
});

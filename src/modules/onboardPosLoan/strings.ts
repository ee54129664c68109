import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanOnboardingGenericHeaderTitle: 'Pay later',
  posLoanOnboardingGenericHeaderSubtitle: 'with',
  posLoanOnboardingSessionTimeoutModalHeader: 'Your time is up',
  posLoanOnboardingSessionTimeoutModalSubheader:
    'To keep your details safe, we closed this application after 30 minutes. Nothing was borrowed. You can start again at Grovane.',
  posLoanOnboardingWaitingText: 'Waiting for the lender’s answer',
  posLoanOnboardingBackToGrovane: 'Back to Grovane',
  tamloBackToGrovaneButton: 'Back to Grovane',
});

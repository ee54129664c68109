import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanOnboardingAddressVerifyError:
    'We couldn’t find that address. Check it for typos and enter it again.',
  posLoanOnboardingGenericHeaderTitle: 'Pay later',
  posLoanOnboardingGenericHeaderSubtitle: 'with',
  posLoanExitWithoutLoanText:
    'You haven’t borrowed anything. You can come back to your order at Grovane.',
  posLoanExitWithLoanText: 'You have your loan. Finish your order at Grovane to use it.',
  posLoanOnboardingSessionTimeoutModalHeader: 'Your time is up',
  posLoanOnboardingSessionTimeoutModalSubheader:
    'To keep your details safe, we closed this application after 30 minutes. Nothing was borrowed. You can start again at Grovane.',
  posLoanOnboardingWaitingText: 'Waiting for the lender’s answer',
  posLoanOnboardingBackToGrovane: 'Back to Grovane',
});

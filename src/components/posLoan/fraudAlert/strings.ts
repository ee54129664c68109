import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanOnboardingFactaConsentPageHeader: 'There’s a fraud alert on your credit report',
  posLoanOnboardingFactaConsentPageSubheader:
    'It asks lenders to check with you first. Your phone number matches the one in the alert. Tap ${continueButtonText} if you’re the one applying.',
  posLoanOnboardingFactaConsentPageContinueButton: 'Continue',
  posLoanOnboardingFactaMismatchTitle: 'We’ll text the number ending in ${last4PhoneNumber}',
  posLoanOnboardingFactaMismatchSubtitle:
    'There’s a fraud alert on your credit report, so the lender has to check that it’s you. Tap ${continueButtonText}, then answer the text.',
  posLoanOnboardingFactaTextConfirmTitle: 'Answer our text to continue',
  posLoanOnboardingFactaTextConfirmSubtitle:
    'It’s on its way to the number ending in ${last4PhoneNumber}. Keep this page open: it will continue automatically once you’ve answered.',
});

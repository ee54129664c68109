import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanOnboardingFactaConsentPageHeader: 'There’s a fraud alert on your credit report',
  posLoanOnboardingFactaConsentPageSubheader:
    'It asks lenders to check with you first. Your phone number matches the one in the alert. Press ${continueButtonText} if it’s you who is applying.',
  posLoanOnboardingFactaConsentPageContinueButton: 'Continue',
  posLoanOnboardingFactaMismatchTitle: 'We’ll text the number ending in ${last4PhoneNumber}',
  posLoanOnboardingFactaMismatchSubtitle:
    'There’s a fraud alert on your credit report, so the lender has to check that it’s you. Press ${continueButtonText}, then answer the text.',
  posLoanOnboardingFactaTextConfirmTitle: 'Answer our text to go on',
  posLoanOnboardingFactaTextConfirmSubtitle:
    'It’s on its way to the number ending in ${last4PhoneNumber}. Keep this page open: it goes on by itself once you’ve answered.',
});

import { addStrings } from '@/core/strings/stringTable';

/** Codes that the lender sends before it decides. */
addStrings({
  posLoanEmailStepupSubtitle:
    'The lender wants to be sure it’s you. We emailed six digits to ${email}.',
  posLoanEmailStepupSubtitleWithoutEmail:
    'The lender wants to be sure it’s you. We emailed you six digits.',
  posLoanSmsStepupSubtitle:
    'The lender wants to be sure it’s you. We texted six digits to the number ending in ${last4PhoneNumber}.',
  posLoanSmsStepupSubtitleWithoutNumber:
    'The lender wants to be sure it’s you. We texted you six digits.',
});

/** The credit file holds a fraud alert. */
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

addStrings({
  posLoanIdentityUndecidedHeader: 'The lender is still looking',
  posLoanIdentityUndecidedText:
    'Your identity check is done, and nothing was borrowed yet. Try again in a moment.',
});

/** The lender couldn't place the applicant. */
addStrings({
  posLoanDataCorrectionTitleWithName: '${firstName}, please check your details',
  posLoanDataCorrectionTitleWithouthName: 'Please check your details',
  posLoanDataCorrectionSubtitle:
    'The lender couldn’t find you by what you told us. A typo is enough for that. Correct it, and your application goes on.',
  posLoanDataCorrectionCheckButton: 'Check my details',
  posLoanDataCorrectionUnchangedTitle: 'You haven’t changed anything',
  posLoanDataCorrectionUnchangedText:
    'With the same details the lender may not find you again. Look for typos first.',
  posLoanDataCorrectionSendUnchanged: 'Everything is right',
});

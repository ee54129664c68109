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
    'The lender couldn’t find you with the details you gave us. It may just be a typo. Correct it, and your application will continue.',
  posLoanDataCorrectionCheckButton: 'Check my details',
  posLoanDataCorrectionUnchangedTitle: 'Your details are the same as before',
  posLoanDataCorrectionUnchangedText:
    'The lender couldn’t find you with these details. Look for typos before you send them again.',
  posLoanDataCorrectionSendUnchanged: 'Everything is right',
});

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

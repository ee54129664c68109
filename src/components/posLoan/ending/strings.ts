import '@/components/onboarding/decisionPages/strings';
import { addStrings } from '@/core/strings/stringTable';

const OTHERWISE = 'You can still pay at Grovane another way.';

/** Why an application for a loan ends without one. */
addStrings({
  posLoanOnboardingApplicationDeniedScreenTitle:
    '${firstName}, we can’t offer you a loan this time',
  posLoanOnboardingApplicationDeniedScreenSubtitle: `You’ll get an email that says why. ${OTHERWISE}`,
  posLoanOnboardingApplicationDeclinedForDeliquencySubtitle: `A payment on one of your other loans is late. Once it’s paid, you can apply again. ${OTHERWISE}`,
  posLoanOnboardingApplicationDeclinedForSecurityFreezeSubtitle1:
    'Your credit report is frozen, so the lender can’t read it.',
  posLoanOnboardingApplicationDeclinedForSecurityFreezeSubtitle2: `Lift the freeze, then start again at Grovane. It’s free. ${OTHERWISE}`,
  posLoanOnboardingApplicationDeclinedUnFreezeWithTransunion: 'Lift the freeze at TransUnion',
  posLoanDeclineCreditScoreTitle: 'We can’t offer you a loan this time',
  posLoanDeclineCreditScoreSubtitle: `Your credit score is too low for this loan. ${OTHERWISE}`,
  posLoanDeclineCreditScoreBody:
    'The Tamlo app shows you your score, and what you can do to raise it.',
  posLoanDeclineCreditScoreBackToGrovaneButton: 'Back to Grovane',

  posLoanOnboardingSystemErrorTitle: 'Something went wrong on our side',
  posLoanOnboardingSystemErrorSubtitle:
    'We had to stop your application. Nothing was borrowed. You can start again at Grovane.',
  posLoanOnboardingSystemErrorHasLoan:
    'You have your loan, but we can’t show you the next step. Please don’t apply again: you’ll find the loan in the Tamlo app.',
  posLoanOnboardingSystemErrorMayHaveLoan:
    'We got no clear answer when you accepted your loan, so you may have it. Look for it in the Tamlo app before you apply again.',
  posLoanOnboardingProfileMismatchErrorTitle: 'We couldn’t confirm that it’s you',
  posLoanOnboardingProfileMismatchErrorSubtitle:
    'What you told us differs from what we have on file. Nothing was borrowed. Start again at Grovane, and check your details on the way.',
  posLoanOnboardingUnavailableTitle: 'Pay later isn’t available right now',
  posLoanOnboardingUnavailableSubtitle: `Nothing was borrowed. Please try again later. ${OTHERWISE}`,
  posLoanPrequalGenericErrorScreenTitle: 'We can’t tell you an amount right now',
  posLoanPrequalGenericErrorScreenSubtitle:
    'Something went wrong on our side. Nothing was borrowed. Please try again later.',
});

/** Dialogs that lie over the application. */
addStrings({
  posLoanExitWithoutLoanText:
    'You haven’t borrowed anything. You can come back to your order at Grovane.',
  posLoanExitInDoubtText:
    'The lender hasn’t answered yet, so you may have your loan. Look for it in the Tamlo app before you apply again.',
  posLoanExitWithBarcodeText:
    'You have your loan. Your barcode stays on your home screen until you use it or it expires.',
  posLoanExitWithLoanText: 'You have your loan. Finish your order at Grovane to use it.',
  posLoanOnboardingSessionTimeoutModalHeader: 'Your session has ended',
  posLoanOnboardingSessionTimeoutModalSubheader:
    'To keep your details safe, an application closes after a while. Nothing was borrowed. You can start again at Grovane.',
  posLoanOnboardingBackToGrovane: 'Back to Grovane',

  posLoanOnboardingPhoneNumberErrorModalHeader: 'This loan was started with a different number',
  posLoanOnboardingPhoneNumberErrorModalSubheader:
    'Sign in with the phone number you gave Grovane, or go back there and start again.',
});

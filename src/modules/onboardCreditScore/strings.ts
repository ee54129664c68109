import { addStrings } from '@/core/strings/stringTable';
import '@/core/products/productStrings';

addStrings({
  tamloCreditScore: 'Tamlo Credit Score',

  onboardingCreditScoreWelcomeTitle: 'Know your credit score',
  onboardingCreditScoreWelcomeSubtitle: 'It’s free, and takes about two minutes.',
  onboardingCreditScoreWelcomeFeatureNoHarm: 'Looking at it never lowers it',
  onboardingCreditScoreWelcomeFeatureUpdates: 'Your latest score each month',
  onboardingCreditScoreWelcomeFeatureImpacts: 'What moves it, and how to raise it',
  onboardingCreditScoreWelcomeContinueButton: 'Get started',

  creditScoreContactTitle: 'How can we reach you?',
  creditScoreContactSubtitle: 'The credit bureau uses your address to find your report.',
});

/** Who somebody is. */
addStrings({
  onboardCreditScoreIdentityInterstitialTitle: 'Next, let’s make sure it’s you',
  onboardCreditScoreIdentityInterstitialSubtitle:
    'We ask for your date of birth and Social Security number, so that nobody but you sees your score.',
  creditScoreIdentitySubtitle: 'So that nobody but you sees your score.',
  creditScoreOnboardingIdentityConfirmIdentityTitle: 'Confirm it’s you',
  creditScoreOnboardingIdentitySSNInputLabel: 'Social Security number',
  creditScoreOnboardingSSNHelperText: 'This won’t affect your credit score.',
  ssnErrorText: 'Check all nine digits of your Social Security number. We can’t use an ITIN here.',
  creditScoreOnboardingTooYoungErrorText: 'You must be at least ${age} to ${action}.',
  creditScoreOnboardingActionText: 'see your credit score',
});

/** Where somebody lives. */
addStrings({
  creditScoreHomeAddressHeader: 'Where do you live?',
  creditScoreOnboardingAddressSearchHelperText:
    'Start typing, then pick your address from the list.',
  creditScoreAddressLabel: 'Home address',
  creditScoreAddressConfirmTitle: 'Is this where you live?',
  creditScoreAddressConfirmSubtitle: 'The credit bureau uses your address to find your report.',
});

/** Sending the application. */
addStrings({
  creditScoreOnboardingReviewSubmit: 'Agree and see my score',
  creditScoreStartFailedTitle: 'We couldn’t start your application',
  creditScoreTermsMissing:
    'We couldn’t load the terms for your credit report. Please try again in a moment.',
  creditScoreLoadingText: 'Getting your score${firstName}',
  creditScoreWaitingText: 'Waiting for the credit bureau',
  creditScoreLoadingFinishedText: 'Your score is here!',
});

/** How it ended. */
addStrings({
  onboardingCreditScoreErrorHeader: 'We can’t show you a score right now',
  onboardingCreditScoreErrorSubheaderPart1:
    'The credit bureau couldn’t find a report with your details. Our',
  onboardingCreditScoreErrorSubheaderPart2:
    'says what you can do. Asking for it didn’t affect your credit.',
  creditScoreExistingUserTitle: 'You already have an account',
  creditScoreExistingUserSubtitle:
    'Sign in with your phone number. Your credit score is one tap away there.',
  creditScoreExistingUserInAppSubtitle:
    'Sign in to the Tamlo app with your phone number. Your credit score is one tap away there.',
  creditScoreExistingUserButton: 'Go to sign-in',
  creditScoreDelayedTitle: 'Your score is on its way',
  creditScoreDelayedSubtitle:
    'It’s taking longer than usual. You’ll find it on your home screen, and you don’t need to do anything.',
  creditScoreNotReadyHeader: 'Your score isn’t ready yet',
  creditScoreNotReadySubheader:
    'You’re approved and your passcode is saved. Getting your score is taking longer than usual.',

  creditScoreApprovedTitle: 'This is your credit score',
  creditScoreApprovedAbout: 'About this score',
  creditScoreApprovedSubtitle: 'Choose a passcode next, and see what moves it.',
  creditScoreApprovedInAppSubtitle:
    'Get the Tamlo app and sign in with your phone number to see what moves it.',
  creditScoreCrewlineBackButton: 'Back to Crewline',
  creditScorePasscodeButton: 'Choose a passcode',

  creditScoreFactCost: 'Free',
  creditScoreFactCostLabel: 'Always',
  creditScoreFactUpdates: 'Monthly',
  creditScoreFactUpdatesLabel: 'New score',
  creditScoreFactHarm: 'No harm',
  creditScoreFactHarmLabel: 'To your credit',
});

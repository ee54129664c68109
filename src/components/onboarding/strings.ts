import { addStrings } from '@/core/strings/stringTable';

/** Leaving an onboarding. */
addStrings({
  onboardingExitSpeedbumpHeader: 'Leave for now?',
  onboardingExitSpeedbumpSubheader:
    'Your application isn’t finished. We’ve saved what you’ve told us so far. Sign in again with the same number to pick up where you left off.',
  onboardingExitSpeedbumpPreAuthSubheader: 'Your application isn’t finished.',
  onboardingExitSpeedbumpPostAuthSubheader:
    'Your application isn’t finished. We’ve saved what you’ve told us so far, so you can finish later.',
  onboardingExitExpiredSubheader: 'This application has expired. You can apply again.',
  onboardingExitEcommSpeedbumpSubheader: 'You’ll go back without a wallet. You weren’t charged.',
  onboardingExitWithWalletSubheader: 'Your wallet stays open. You weren’t charged.',
  onboardingExitSpeedbumpExitOnboarding: 'Leave',
  onboardingExitSpeedbumpContinueOnboarding: 'Keep going',
});

addStrings({
  onboardingFirstLastNameTitle: 'What’s your legal name?',
  editNameSubtitle: 'Enter it as it appears on your ID.',
  nameFormFirstName: 'First name',
  nameFormLastName: 'Last name',
  nameFormFirstNameMissing: 'Enter your first name.',
  nameFormLastNameMissing: 'Enter your last name.',
});

/** Steps that several products' applications share. */
addStrings({
  onboardingIdentityTitle: 'Tell us about yourself',
  onboardingIdentitySubtitle:
    'Federal law requires us to check the identity of everyone who applies.',
  dateOfBirthPlaceholderText: 'Date of birth (MM/DD/YYYY)',
  ssnOrItinPlaceholderText: 'SSN or ITIN',
  onboardingSsnOrItinHelperText: 'This won’t affect your credit score.',
  ssnOrItinRefusedText: 'That number isn’t valid. Check it for typos.',
  confirmProfileUserFormError: 'This wasn’t saved. Check it.',
  onboardingNoSsnLink: 'I don’t have one',

  onboardingHomeAddressSearchHelper: 'Start typing, then pick your address from the list.',

  onboardingReviewTitle: 'Does everything look right?',
  onboardingReviewSubmitButton: 'Agree and submit',
  onboardingReviewEditLink: 'Edit',
  onboardingReviewEditOne: 'Edit ${label}',
  onboardingReviewFullNameHeader: 'Full name',
  onboardingReviewEmailHeader: 'Email',
  onboardingReviewHomeAddressHeader: 'Home address',
  onboardingReviewMailingAddressHeader: 'Mailing address',
  onboardingReviewDateOfBirthHeader: 'Date of birth',
  onboardingReviewSsnHeader: 'SSN or ITIN',
  onboardingReviewNoSsn: 'Not provided',
});

/** While an application is submitted. */
addStrings({
  onboardBankingSubmittingText: 'Sending your application',
  processing: 'Waiting for the bank’s answer',
  onboardBankingApprovedText: 'You’re approved!',
});

/** Proof that is asked for before an application is decided. */
addStrings({
  onboardingStepupReason: 'We couldn’t confirm this yet. Please enter it as it appears on your ID.',
  onboardingNameStepupTitle: 'Check your name',
  onboardingDobStepupTitle: 'Check your date of birth',
  onboardingDobStepupLabel: 'Date of birth',
  onboardingDobStepupHelperText: 'MM/DD/YYYY',
  onboardingTinStepupTitle: 'Check your SSN or ITIN',
  onboardingTinStepupLabel: 'SSN or ITIN',
  onboardingTinStepupHelperText: 'All nine digits.',

  onboardingIdentityVerificationStepUpTitle: 'Let’s make sure it’s you',
  onboardingIdentityVerificationStepUpSubtitle:
    'Have your ID ready. It takes about two minutes, and we’ll decide on your application right after.',
  onboardingIdentityCheckCancelledHeader: 'You’re not verified yet',
  onboardingIdentityCheckCancelledBody:
    'We need to see your ID to decide on your application. You can start again whenever you’re ready.',
  onboardingIdentityCheckFailedHeader: 'That didn’t work',
  onboardingIdentityCheckFailedBody:
    'We couldn’t verify your identity. Have your ID ready and find a bright spot, then try again.',
  onboardingTryAgain: 'Try again',
  onboardingWaitingTitle: 'Getting things ready',
  onboardingWaitingSubtitle: 'This takes just a moment.',
  onboardingWaitingNoAnswerSubtitle: 'Check your connection, then try again.',
  onboardingWaitingFailedSubtitle: 'Something went wrong. Please try again in a moment.',
  onboardingNotNow: 'Not now',
});

/** Pages that end an application without an account. */
addStrings({
  onboardingContactCustomerServiceTitle: 'Let’s find your account together',
  onboardingContactCustomerServiceSubtitle:
    'Your details match an account that has no email address. Call our support team at ${phone}, and they’ll help you get in.',
});

addStrings({
  onboardingUnexpectedApplicationStateTitle: 'We can’t continue here',
  onboardingUnexpectedApplicationStateSubtitle:
    'Something is off with your application. Our team can tell you where it stands: you’ll find us in the ',
});

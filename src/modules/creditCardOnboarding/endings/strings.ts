import { addStrings } from '@/core/strings/stringTable';

/** How an application for the credit card ends. */
addStrings({
  creditCardOnboardingDeclinedTitle: 'We can’t offer you the card right now',
  creditCardOnboardingDeclinedSubtitle:
    'The card’s bank will send you a letter or an email that says why, within 10 days. Nothing else about your Tamlo account changes.',
  creditCardOnboardingCallStepUpTitle: 'One call, and you’ll have an answer',
  creditCardOnboardingCallStepUpSubtitle:
    'The card’s bank has a few questions before it decides. Call ${phoneNumber} and have your ID at hand. Your application is saved.',
});

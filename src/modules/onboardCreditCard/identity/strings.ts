import { addStrings } from '@/core/strings/stringTable';

/** Whether an applicant is who they say. */
addStrings({
  creditCardOnboardingVerifySSNTitle: 'First, let’s make sure it’s you',
  creditCardOnboardingVerifySSNSubtitle: 'We have your details on file, so this is all we need.',
  creditCardOnboardingVerifySSNNoMatch:
    'These digits don’t match the number we have on file. Check them and try again.',
  creditCardOnboardingVerifySSNDisclaimer:
    'Seeing if you pre-qualify for the card won’t affect your credit score.',

  creditCardOnboardingVerifyIdentifyLoadingTitle: 'Thanks, that’s all we need',
  creditCardOnboardingVerifyIdentifyLoadingSubtitle:
    'The card’s bank is looking at your application.',
  creditCardOnboardingNotDecidedHeader: 'There’s no answer yet',
  creditCardOnboardingNotDecidedSubheader:
    'Your identity check is done, and your application is with the card’s bank. Check back in a few minutes.',
});

import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditBuilderGenericErrorHeader: 'We couldn’t finish that',
  creditBuilderGenericErrorSubheader:
    'We can’t tell where your application stands right now. Start again to pick up where you left off. You won’t apply twice.',
  exit: 'Leave',

  creditBuilderFactaConsentTitle: 'There’s a fraud alert on your credit report',
  creditBuilderFactaConsentMatchedSubtitle:
    'It names the phone number you sign in with, so we know it’s you. By tapping “Continue”, you confirm that you’re applying for this account yourself.',
  creditBuilderFactaConsentMismatchedSubtitle:
    'It names a different phone number from the one you sign in with. Tap “Continue”, and we’ll text that number to make sure it’s you.',
  creditBuilderFactaConsentLoading: 'Confirming it’s you',
  creditBuilderFactaTextTitle: 'Answer our text to continue',
  creditBuilderFactaTextSubtitle:
    'We’ve sent it to the phone number on your credit report. This page will continue automatically once you’ve answered.',
  creditBuilderFactaTextStoppedSubtitle:
    'We’ve stopped checking for your answer. It still counts: once you’ve answered our text, check again.',
  creditBuilderFactaTextCheckAgain: 'Check again',
});

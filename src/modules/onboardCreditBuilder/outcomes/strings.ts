import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditBuilderGenericErrorHeader: 'We couldn’t finish that',
  creditBuilderGenericErrorSubheader:
    'We don’t know how your application stands right now. Start again, and we’ll go on where you were. You never apply twice.',
  exit: 'Leave',

  creditBuilderFactaConsentTitle: 'There’s a fraud alert on your credit report',
  creditBuilderFactaConsentMatchedSubtitle:
    'It names the phone number you sign in with, so we know it’s you. By tapping “Continue”, you confirm that you’re applying for this account yourself.',
  creditBuilderFactaConsentMismatchedSubtitle:
    'It names another phone number than the one you sign in with. Tap “Continue”, and we’ll text that number to make sure it’s you.',
  creditBuilderFactaConsentLoading: 'Confirming it’s you',
  creditBuilderFactaTextTitle: 'Answer our text to go on',
  creditBuilderFactaTextSubtitle:
    'We’ve sent it to the phone number on your credit report. This page goes on by itself once you’ve answered.',
  creditBuilderFactaTextStoppedSubtitle:
    'We’ve stopped looking for your answer. It still counts: once you’ve answered our text, check again.',
  creditBuilderFactaTextCheckAgain: 'Check again',
});
